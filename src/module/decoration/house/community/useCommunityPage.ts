import type { ScreenProps } from 'pre_box';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { useBack } from '@/component/useBack';
import { connect } from '../../store';
import type { City, Community } from '../HouseInfo';
import type { PickedCommunity } from '../houseForm';
import '../houseModel';

export interface CommunityPageParams {
  /** The city, with its communities. */
  buildings?: City;
  cityId?: City['cityId'];
}

export interface CommunityPageProps<Params extends CommunityPageParams> extends ScreenProps<Params> {
  /** The community chosen last. */
  building: Partial<Community>;
  saveBuilding: (building: Partial<Community>) => void;
}

export const connectCommunities = connect(
  ({ houseModel: { building } }) => ({ building }),
  ({ houseModel: { saveBuilding } }) => ({ saveBuilding }),
);

/** The navigation shared by the pages on which a community is chosen. */
export function useCommunityPage({ navigation, saveBuilding }: CommunityPageProps<CommunityPageParams>) {
  const back = useBack({ navigation }, { to: 'pop' });
  return {
    back,
    /** Hands the community back to the house editor. */
    choose(type: PickedCommunity['type'], building: Community) {
      saveBuilding(building);
      const data: PickedCommunity = { type, city: navigation.state.params?.buildings, building };
      AppUtils.popToPage(navigation, 'PerfectApartmentPage', { localFrom: 'HousePick', data });
    },
  };
}
