/*
 * Loads the contrast information of a house's solutions and shows it under three tabs.
 * `queryContrastInfo` is handed the page itself, and `querySuccess` turns the result into the
 * tables for all tabs in one go. Switching tabs therefore changes only `index` and asks for
 * nothing.
 */
import { View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { queryContrastInfo } from '../../dnaCase/actions/schemeLoads';
import { compareStyles } from '../compareStyles';
import { DnaCompareTabBar, Tab } from './DnaCompareTabBar';
import { DnaDescCompareView } from './DnaDescCompareView';
import { DnaImageCompareView } from './DnaImageCompareView';
import { DnaSoftCompareView } from './DnaSoftCompareView';
import { type CompareTables, compareTables } from './tables';
import type { ContrastInfoRecord } from './types';

export interface DNACompareParams {
  houseProjectId?: Id;
  zoneId?: Id;
  houseTypeId?: Id;
  customerHouseId?: Id;
  backPressed?(): void;
}

interface DNACompareState extends CompareTables {
  showLoading?: boolean;
  index: number;
}

class DNAComparePage extends BasePage<DNACompareParams, DNACompareState> {
  /**
   * `Tab.none` leaves all tabs unmarked until the data is there.
   */
  state: DNACompareState = { ...compareTables([]), showLoading: true, index: Tab.none };
  private readonly house = BasePage.getParams(this);

  componentDidMount(): void {
    // Puts `back` into the route's parameters, so that a back press handled outside the page can
    // take the same way out as the arrow in the bar.
    this.props.navigation.setParams({ backPressed: this.back });
    this.load();
  }

  back = (): void => this.scope.leave(() => leavePage(this.props.navigation));

  load = (): void => {
    const { houseProjectId, zoneId, houseTypeId, customerHouseId } = this.house;
    queryContrastInfo(this, houseProjectId, zoneId, houseTypeId, customerHouseId);
  };

  querySuccess({ contrastInfoList }: ContrastInfoRecord): void {
    // After a retry two answers may arrive. The second is dropped, as it would throw the user back
    // to the first tab.
    if (!this.state.showLoading) return;
    // Set in one step, so that no render sees the loading ended with the tables still empty. A
    // missing list counts as no solutions.
    this.setState({ ...compareTables(contrastInfoList ?? []), index: Tab.soft, showLoading: false });
  }

  /**
   * Loading goes before the tabs, so a tab pressed early shows nothing yet, and `querySuccess`
   * then moves on to the soft tab. A tab whose table is empty leaves the space under the bar
   * blank.
   */
  renderBody() {
    const { showLoading, index, dnaList, spaceCompareList, imgCompareList, descCompareList } = this.state;
    if (showLoading) return BasePage.renderLoading(this.load);
    if (index === Tab.soft && spaceCompareList.size > 0) {
      return <DnaSoftCompareView titleData={dnaList} softCompareList={spaceCompareList} />;
    }
    if (index === Tab.pictures && imgCompareList.size > 0) {
      return <DnaImageCompareView titleData={dnaList} imgCompareList={imgCompareList} />;
    }
    if (index === Tab.introduction && descCompareList.length > 0) {
      return <DnaDescCompareView titleData={dnaList} descCompareList={descCompareList} />;
    }
    return null;
  }

  render() {
    return (
      <View style={compareStyles.page}>
        <DnaCompareTabBar
          index={this.state.index}
          onTab={(index) => this.setState({ index })}
          onBack={this.back}
        />
        {this.renderBody()}
      </View>
    );
  }
}

export default Page({ name: 'DNA方案比较' })(DNAComparePage);
