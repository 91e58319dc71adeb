import '../../submitDesign/models';
import type { Navigation } from 'pre_box';
import { useLayoutEffect } from 'react';
import { usePageScope } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import type { Id } from '@/services';
import { type RootState, useStore, useVisitStore } from '../../store';

type Atlas = RootState['dnaDetailModel'];

export interface AtlasParams {
  openFrom?: string;
  /** A link can't write the model's set-up, so it names the case here, which then shows read-only. */
  dnaId?: Id;
  roomUsageId?: Id;
  dnaRoomId?: Id;
}

/** Runs `load`, which resolves with false when it failed, and clears the model when the page closes. */
export function useAtlas(
  { state }: Navigation<AtlasParams>,
  load: (setUp: Atlas) => Promise<boolean>,
): Atlas {
  const { getState, dispatch } = useVisitStore();
  const scope = usePageScope();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the set-up is read once, when the page opens
  useLayoutEffect(() => {
    const model = dispatch.dnaDetailModel;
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
    const atlas = pagePart(() => load(getState().dnaDetailModel));
    void atlas.load();
    const end = scope.keepWhole(atlas);
    return () => {
      end();
      model.clearDnaDetailData();
    };
  }, []);

  return useStore((root) => root.dnaDetailModel);
}
