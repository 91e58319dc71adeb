import '../../submitDesign/models';
import type { Navigation } from 'pre_box';
import { useEffect, useLayoutEffect, useRef } from 'react';
import type { Id } from '@/services';
import { type RootState, store, useStore } from '../../store';

type Atlas = RootState['dnaDetailModel'];

export interface AtlasParams {
  openFrom?: string;
  /** A link can't write the model's set-up, so it names the case here, which then shows read-only. */
  dnaId?: Id;
  roomUsageId?: Id;
  dnaRoomId?: Id;
}

/** The open atlas pages with what each showed last. A link can open one over another, and they share the model. */
const openPages: { shown?: Atlas }[] = [];

/** Runs `load` with the opener's set-up, and clears the model when the page closes. */
export function useAtlas({ state }: Navigation<AtlasParams>, load: (setUp: Atlas) => void): Atlas {
  const atlas = useStore((root) => root.dnaDetailModel);
  const page = useRef<{ shown?: Atlas }>({}).current;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the set-up is read once, when the page opens
  useLayoutEffect(() => {
    const model = store.dispatch.dnaDetailModel;
    const { dnaId, roomUsageId, dnaRoomId } = state.params ?? {};
    if (dnaId) {
      model.clearDnaDetailData();
      model.setState({
        dnaId: Number(dnaId),
        roomUsageId: Number(roomUsageId ?? 0),
        dnaRoomId: Number(dnaRoomId ?? 0),
        hiddenBottom: true,
      });
    }
    openPages.push(page);
    load(store.getState().dnaDetailModel);
    return () => {
      openPages.splice(openPages.indexOf(page), 1);
      model.clearDnaDetailData();
      model.setState(openPages.at(-1)?.shown ?? {});
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other changes may be the next page's set-up
  useEffect(() => {
    if (atlas.data && openPages.at(-1) === page) page.shown = atlas;
  }, [atlas.data]);

  return atlas;
}
