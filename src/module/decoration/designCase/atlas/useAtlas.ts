import '../../submitDesign/models';
import type { Navigation } from 'pre_box';
import { useLayoutEffect } from 'react';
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

/** Runs `load` with the opener's set-up, and clears the model when the page closes. */
export function useAtlas({ state }: Navigation<AtlasParams>, load: (setUp: Atlas) => void): Atlas {
  const { getState, dispatch } = useVisitStore();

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
    load(getState().dnaDetailModel);
    return () => void model.clearDnaDetailData();
  }, []);

  return useStore((root) => root.dnaDetailModel);
}
