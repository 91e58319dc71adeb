/*
 * Builds the first tab and keeps its data loaded. The houses may be requested by `preload` before
 * the page exists; otherwise mounting asks for them. Mounting also starts the messages, logs in to
 * the chat and registers each load with `scope`, paired with a function that reports its failure.
 * The header backdrop, the list and the floating tip share one `scrollY`, and the list's ref lets
 * the tip and the home model reach the list.
 */
import { onComeback, type Subscription } from '@kelvra/platform';
import { createRef, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { BasePage } from '@/component/page/BasePage';
import { Page } from '@/services/tracking';
import { HomeMessages } from '../relay/HomeMessages';
import { store } from '../store';
import { ActionPopup } from './ActionPopup';
import { HeaderBackdrop } from './header/HeaderBackdrop';
import { HouseHeader } from './header/HouseHeader';
import { HouseListPopup } from './header/HouseListPopup';
import { FeedList } from './list/FeedList';
import './model/homeModel';
import { failures } from './model/requests';
import { PushNoticePrompt } from './prompts/PushNoticePrompt';
import { DemoQuickButton } from './tips/DemoQuickButton';
import { FloatingRecommendTip } from './tips/FloatingRecommendTip';
import { home } from './useHome';
import '../message/imModel';
import { chatLogIn } from '../message/loginIM';

/**
 * Spares the next mount its own house request. That mount resets it, so a later one asks again.
 */
let isPreloaded = false;

export function preload() {
  isPreloaded = true;
  return { response: home.queryUserHouseList(true) };
}

/** Why a list of the feed has nothing to show. */
function feedFailure(): object | undefined {
  const { feedMessage } = store.getState().homeModel;
  // Failures and lists are matched by position: an answer at index 2 counts only while list 2 is
  // absent or empty. A failed refresh of a list that still shows cards is no reason to load it
  // again.
  return failures.feed.find((answer, place) => answer && !feedMessage[place]?.length);
}

/** The first tab: the selected house, the next step of its order, and the feed. */
class HomeFeedPage extends BasePage<object, { scrollY: Animated.Value }> {
  state = { pageDidFocus: false, scrollY: new Animated.Value(0) };
  private readonly messages = new HomeMessages(this);
  private readonly list = createRef<FeedList>();
  private comeback?: Subscription;

  componentDidMount(): void {
    if (!isPreloaded) home.queryUserHouseList(true);
    isPreloaded = false;
    this.messages.start();
    this.comeback = onComeback(home.saveSelection);
    this.scope.keepFresh(
      () => home.renewHouses(),
      () => failures.houses,
    );
    this.scope.keepWhole({ load: home.renewHomeInfo, failure: () => failures.homeInfo });
    // Both arguments are functions, so the failure is read from the current state at each check
    // rather than fixed at mounting.
    this.scope.keepWhole({ load: home.loadMissingLists, failure: feedFailure });
    const { imLogin } = store.dispatch.imModel;
    this.scope.keepWhole({ load: imLogin, failure: () => chatLogIn.failure });
    void imLogin();
    // The ref is empty once the list is unmounted; a refresh that ends after that does nothing.
    home.setRefreshFinish(() => this.list.current?.finishRefresh());
  }

  componentWillUnmount(): void {
    super.componentWillUnmount();
    this.messages.stop();
    this.comeback?.remove();
  }

  render(): ReactNode {
    const { scrollY } = this.state;
    return (
      <View style={styles.page}>
        <HeaderBackdrop scrollY={scrollY} />
        <HouseHeader />
        <FeedList ref={this.list} scrollY={scrollY} />
        <HouseListPopup />
        <FloatingRecommendTip scrollY={scrollY} list={this.list} />
        <ActionPopup />
        <DemoQuickButton />
        <PushNoticePrompt />
      </View>
    );
  }
}

export default Page({ name: '首页-Tavora', id: 'home_index' })(HomeFeedPage);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
