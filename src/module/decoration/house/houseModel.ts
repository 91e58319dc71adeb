import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../store';
import { HouseApi } from './HouseApi';
import type { City, Community } from './HouseInfo';

interface HouseState {
  cityData: City[];
  /** The community chosen last; without fields when there is none. */
  building: Partial<Community>;
  /** Absent before the first load, true until a list is there. */
  showLoading?: boolean;
}

const state: HouseState = { cityData: [], building: {} };

/** What the house pages share: the cities, loaded once, and the community chosen last. */
export const houseModel = createModel({
  state,
  reducers: {
    saveCityData: (state, cityData: City[]) => ({ ...state, cityData, showLoading: false }),
    showLoading: (state, showLoading: boolean) => ({ ...state, showLoading }),
    saveBuilding: (state, building: Partial<Community>) => ({ ...state, building }),
  },
  effects: (dispatch: Dispatch) => ({
    /** Rejects with a text for the owner; the page that asked goes on waiting for a list until then. */
    async loadCities() {
      dispatch.houseModel.showLoading(true);
      const cities = await HouseApi.getAllCityData();
      if (cities) dispatch.houseModel.saveCityData(cities);
    },
  }),
});

declare module '../store' {
  interface Models {
    houseModel: typeof houseModel;
  }
}
addModel({ houseModel });
