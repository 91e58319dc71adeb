import { callParam } from '@/component/common/utils/callParam';
import type { LeavingNavigation } from '@/component/leavePage';
import { leavePage } from '@/component/leavePage';
import { type Id, sameId } from '@/services';
import { createModel } from '@/shell';
import type { Craft } from '../../decorate/types';
import { addModel, type Dispatch, type RootState } from '../../store';
import type { FloorSku } from '../types';
import { initialState, reducers } from './customGroundState';
import {
  CustomGroundConst,
  judgeOnPressSkuSelected,
  type ListKind,
  RECOMMENDATION_MODE,
  SkuType,
  savedFloor,
  withTick,
  withWaveLine,
} from './floorChoice';
import { loadEffects } from './loadEffects';

interface RowPick<Data = FloorSku> {
  type: ListKind;
  data: Data;
}

const isFloor = (type: ListKind) => type === CustomGroundConst.SKU;

/** The floor being edited. The floor page and the wave-line page share it. */
export const customGroundModel = createModel({
  state: initialState,
  reducers,
  effects: (dispatch: Dispatch, getState: () => RootState) => {
    const model = () => dispatch.customGroundModel;
    const state = () => getState().customGroundModel;

    const showStrip = (type: ListKind, id: Id): void =>
      void model().setProcessVisibleId(
        isFloor(type) ? { processVisibleId: id } : { waveLineProcessVisibleId: id },
      );

    function pick({ type, data }: RowPick): void {
      const list = isFloor(type) ? state().skuList : state().waveLineList;
      model().differenceSetSkuOrWareLine({ type, cloneSkuList: withTick(list, data) });
      model().replaceSkuSubsequentAction({ type, data });
    }

    function setSelectedList(hardItemSelectedList?: FloorSku[]): void {
      const params = state().previousPageParams;
      model().setPreviousPageParams({
        ...params,
        floorPavePasteDto: { ...params.floorPavePasteDto, hardItemSelectedList },
      });
    }

    function tickRecommendation(selectSelection: boolean): void {
      model().setDesignerRecommendationParams({ ...state().designerRecommendationParams, selectSelection });
    }

    return {
      ...loadEffects(dispatch, state),

      differenceSetSkuOrWareLine({ type, cloneSkuList }: { type: ListKind; cloneSkuList: FloorSku[] }): void {
        if (isFloor(type)) model().setSkuList(cloneSkuList);
        else model().setWaveLineList(cloneSkuList);
      },

      selectSku({ type, data }: RowPick): void {
        showStrip(type, (data.hardProcessList?.length ?? 0) > 1 ? (data.hardSelectionId ?? '') : '');
        pick({ type, data });
      },

      selectProcess({ type, data }: RowPick<{ info: Craft; mainInfo: FloorSku }>): void {
        pick({ type, data: { ...data.mainInfo, processSelected: data.info } });
      },

      replaceSkuSubsequentAction({ type, data }: RowPick): void {
        const { replaceType, floorPavePasteDto: floor } = state().previousPageParams;
        if (replaceType === RECOMMENDATION_MODE) tickRecommendation(false);
        else if (data.skuType === SkuType.withoutWaveLine) model().setShowHalvingReplaceEntrance(false);
        else if (data.skuType === SkuType.withWaveLine) {
          if (data.defaultSelection)
            setSelectedList(
              floor?.hardItemSelectedList?.map((each) => (judgeOnPressSkuSelected(each, data) ? data : each)),
            );
          model().setShowHalvingReplaceEntrance(true);
        }
        if (isFloor(type)) model().setSelectedSkuTemporary(data);
        else model().setSelectedWaveLineTemporary(data);
      },

      selectRecommendationSku(): void {
        tickRecommendation(true);
        model().setSkuList(withTick(state().skuList));
        model().setSelectedSkuTemporary({ defaultSelection: true });
      },

      setProcessVisible(id: Id): void {
        showStrip(CustomGroundConst.SKU, sameId(state().processVisibleId, id) ? '' : id);
      },

      setWaveLineProcessVisible(id: Id): void {
        showStrip(CustomGroundConst.WAVE_LINE, sameId(state().waveLineProcessVisibleId, id) ? '' : id);
      },

      savaWaveLine({ navigation }: { navigation: LeavingNavigation }): void {
        const { selectedWaveLineTemporary: waveLine, previousPageParams } = state();
        if (navigation.isClosed?.()) return;
        if (waveLine) setSelectedList(withWaveLine(previousPageParams.floorPavePasteDto, waveLine));
        leavePage(navigation);
      },

      saveAll({ navigation }: { navigation: LeavingNavigation }): void {
        const { selectedSkuTemporary, previousPageParams: params } = state();
        if (navigation.isClosed?.()) return;
        callParam(params.hardSelectionChangeCallBack, ...savedFloor(selectedSkuTemporary, params));
        leavePage(navigation);
      },
    };
  },
});

declare module '../../store' {
  interface Models {
    customGroundModel: typeof customGroundModel;
  }
}
addModel({ customGroundModel });
