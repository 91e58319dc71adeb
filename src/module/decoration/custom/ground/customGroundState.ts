import type { Envelope, Id } from '@/services';
import type { RelationCategory } from '../../decorate/api/HttpDecorateApi';
import { setters } from '../../decorate/models/setters';
import type { AreaSkuDetail, FloorSku } from '../types';
import type { CustomGroundPageParams, Recommendation } from './floorChoice';

const waveLineState = {
  waveLineShowLoading: true,
  waveLineProcessVisibleId: '' as Id,
  waveLineList: [] as FloorSku[],
  selectedWaveLineTemporary: null as FloorSku | null,
};

export const closedDiagram = { visible: false, processImage: '', processDesc: '' };

export const initialState = {
  ...waveLineState,
  skuList: [] as FloorSku[],
  showLoading: true,
  areaSkuDetailShowLoading: true,
  /** What a page still waits for could not be loaded. */
  hasFailed: false,
  /** The answer instead of the chosen categories' floors, if these could not be loaded. */
  lacksFloors: undefined as Envelope | undefined,
  isSelectedSku: {} as FloorSku,
  /** The SKU whose craft strip is open. */
  processVisibleId: '' as Id,
  showHalvingReplaceEntrance: false,
  defaultShowHalvingReplaceEntrance: false,
  /** The floor page's params, with what has been chosen since. */
  previousPageParams: {} as CustomGroundPageParams,
  designerRecommendationParams: null as Recommendation | null,
  selectedSkuTemporary: null as FloorSku | null,
  areaSkuDetail: null as AreaSkuDetail | null,
  areaModalVisibleInfo: closedDiagram,
  relationCategoryList: [] as RelationCategory[],
  relationCategory: null as Id[] | null,
};

export type GroundState = typeof initialState;

const set = setters<GroundState>();
const merge = (state: GroundState, fields: Partial<GroundState>): GroundState => ({ ...state, ...fields });

export const reducers = {
  setSkuList: set('skuList'),
  setSelectedSku: set('isSelectedSku'),
  setProcessVisibleId: merge,
  setLoadingState: merge,
  setShowHalvingReplaceEntrance: set('showHalvingReplaceEntrance'),
  setDefaultShowHalvingReplaceEntrance: set('defaultShowHalvingReplaceEntrance'),
  setPreviousPageParams: set('previousPageParams'),
  setDesignerRecommendationParams: set('designerRecommendationParams'),
  setWaveLineList: set('waveLineList'),
  setSelectedWaveLineTemporary: set('selectedWaveLineTemporary'),
  setSelectedSkuTemporary: set('selectedSkuTemporary'),
  setAreaSkuDetail: set('areaSkuDetail'),
  setAreaModalVisibleInfo: set('areaModalVisibleInfo'),
  setRelationCategoryList: set('relationCategoryList'),
  setRelationCategory: set('relationCategory'),
  cleanWaveLineProcessVisible: (state: GroundState) => merge(state, waveLineState),
  cleanAll: () => initialState,
};
