/*
 * Renders the home from a store that lives apart from the component. The page creates that store
 * itself or takes over the one from `preload`, whose requests begin before any page exists. Once
 * the page has mounted, every update of the store passes through `onChange` into `setState`, while
 * the operations read `home.state` directly. A change of house or data is also handed to the
 * shared frame model.
 */
import type { Subscription } from '@kelvra/platform';
import { PreColors } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { BasePage } from '@/component/page/BasePage';
import { FunNativeUtils } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { Page } from '@/services/tracking';
import '../mainFrame/homeFrameModel';
import { connect, type Dispatch } from '../store';
import { HomeHeader } from './components/HomeHeader';
import { HomeWindows } from './components/HomeWindows';
import { Timeline } from './components/Timeline';
import { leaveHome } from './core/homeEvents';
import { resetTimeline } from './core/refreshing';
import { HomeMessageHandler } from './HomeMessageHandler';
import {
  createHome,
  emptyHome,
  type FrameHomeState,
  type HomeOwner,
  type HomeParams,
  type HomeView,
} from './HomeView';
import { NewHomeService } from './NewHomeService';

/**
 * An order id of 0 counts as none and becomes null, while the house id is kept as it came. The
 * default covers a page opened without parameters.
 */
const emptyFrameHome = ({ customerHouseId, orderId }: HomeParams = {}): FrameHomeState => ({
  ...emptyHome(),
  linkedHouse: customerHouseId,
  orderId: orderId || null,
  nodeList: [],
  data: null,
  banner: null,
});

/** Loads the home without a page. Fails where the page would show that. */
export function preload(params: HomeParams) {
  let home!: HomeView<FrameHomeState>;
  const response = new Promise<void>((resolve, reject) => {
    // Stands in for the page until `moveTo`. It has neither `props` nor `scope`, hence the cast
    // below: an operation that reads them before the move gets undefined. Stopping the loading
    // view rejects the promise. The functions read `home` only when called, so it may be assigned
    // after them.
    const owner = {
      refs: { loading: { stop: reject } },
      refresh: () => HomeMessageHandler.refreshHomeDataAction(home),
      adjustBankCard: () => HomeMessageHandler.adjustBankCard(home),
    };
    home = createHome(owner as unknown as HomeOwner, emptyFrameHome(params));
    // Must be set before the load starts. The first state with `data` resolves the promise, and
    // later ones change nothing, as a promise settles once.
    home.onChange = ({ data }) => data && resolve();
  });
  NewHomeService.loadHomeData(home);
  return { response, home };
}

interface OwnProps {
  preloaded?: ReturnType<typeof preload>;
  /** Tells the pages that are opened from the home what it shows. */
  shareFrame: Dispatch['homeFrameModel']['setState'];
}

/** The progress of the owner's house, and what comes next. */
class HomePage extends BasePage<HomeParams, FrameHomeState, OwnProps> {
  /**
   * The order of these fields matters: `state` reads `home`. Both are set right after
   * `super(props)`, before the rest of the constructor.
   */
  private readonly home =
    this.props.preloaded?.home ?? createHome(this, emptyFrameHome(this.props.navigation.state.params));
  state = this.home.state;
  private messages?: Subscription;
  private focus?: { remove(): void };

  constructor(props: HomePage['props']) {
    super(props);
    this.home.moveTo(this);
  }

  componentDidMount(): void {
    const { navigation, preloaded } = this.props;
    StoredFlags.clearPayFlag();
    HomeMessageHandler.handleHomeMsg(this.home);
    // Also replaces the handler from `preload`, so `response` may stay pending from now on; only
    // its rejection is used below.
    this.home.onChange = (state) => this.setState(state);
    const load = () => NewHomeService.loadHomeData(this.home);
    if (preloaded) {
      // Catches up with updates made between construction and mounting, when no `setState` was
      // connected. Comparing identity is enough, because `update` builds a new object each time.
      if (this.home.state !== this.state) this.setState(this.home.state);
      // Loads again only if the preload failed. One that succeeded or is still running isn't
      // repeated.
      preloaded.response.catch(load);
    } else load();
    // React doesn't call `componentDidUpdate` for the first render, so the first values are shared
    // here.
    this.share();
    // Pages above the home hide the host's tab bar, and not all of them bring it back.
    this.focus = navigation.addListener('didFocus', () => FunNativeUtils.hideTabBar(false));
    // The failure is passed as a function, so that its current value is read and not the one from
    // mounting.
    this.scope.keepFresh(
      () => NewHomeService.renew(this.home),
      () => this.home.failure,
    );
    // Nobody has no houses. After a log-in the open pages load again by themselves.
    this.messages = hearMessages({
      action_user_logout: this.refresh,
      // The stage that a visitor looked at isn't the owner's.
      action_user_login: () => this.home.state.houseInfo || resetTimeline(this.home),
    });
    if (navigation.state.params?.fromNative) navigation.setParams({ backPressed: BackController.backNative });
  }

  componentDidUpdate(_: unknown, { houseInfo, data }: FrameHomeState): void {
    const shown = this.state;
    // `update` keeps the references of values it doesn't touch, so a new message count, for
    // example, shares nothing.
    if (shown.houseInfo !== houseInfo || shown.data !== data) this.share();
  }

  componentWillUnmount(): void {
    super.componentWillUnmount();
    this.focus?.remove();
    this.messages?.remove();
    leaveHome(this.home);
  }

  private share(): void {
    // Takes React's state, not the store's, so other pages get what this one shows.
    const { houseInfo: selectedHouseInfo, data: mainFrameModel } = this.state;
    this.props.shareFrame({ selectedHouseInfo, mainFrameModel });
  }

  /**
   * Arrow fields, because they are passed on as bare callbacks. The store looks them up only when
   * it calls them, so they may be assigned after `home`.
   */
  refresh = (): void => HomeMessageHandler.refreshHomeDataAction(this.home);
  adjustBankCard = (): void => HomeMessageHandler.adjustBankCard(this.home);

  render(): ReactNode {
    return (
      <View style={styles.page}>
        <HomeHeader home={this.home} />
        {this.home.state.data ? (
          <Timeline
            home={this.home}
            ref={(strip) => {
              // React passes null when the timeline goes, and also briefly at each render, since
              // this function is a new one every time. Operations must be ready to find no strip.
              this.home.scrollnodecomponent = strip;
            }}
          />
        ) : (
          BasePage.renderLoading(this.refresh)
        )}
        <HomeWindows home={this.home} />
        {BasePage.renderPreLoading(this.home.state.preLoadingVisible)}
        {BasePage.renderToast('center')}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: PreColors.Orange.orange_17 } });

const withStore = connect(
  () => ({}),
  ({ homeFrameModel }) => ({ shareFrame: homeFrameModel.setState }),
);

export default Page({ name: '装修首页' })(withStore(HomePage));
