/*
 * Shows the shop's web page in a home tab and keeps its customer in step with the app's user. Bus
 * messages reload or reset the web view and start or drop the log-in of the session, while notices
 * from the web view go to that same session. Two flags link both directions: they tell whether the
 * shop waits for a log-in that didn't come when the home bundle appears again. Listening begins on
 * mount and has to end on unmount.
 */
import { type Subscription, setting } from '@kelvra/platform';
import { NavigationBar } from 'dovra-design';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasePage } from '@/component/page/BasePage';
import { type YouZanNotice, YouZanWebView } from '@/component/web/YouZanWebView';
import { createShopSession, NEEDS_LOG_IN } from '@/component/web/youZanSession';
import { MessageAction } from '@/services';
import { hearMessages, type MessageHandlers } from '@/services/bus/hearMessages';
import { Page } from '@/services/tracking';

interface ShopState {
  /** The shop shows another page than its first. */
  showBack: boolean;
  /**
   * As the web view last reported it; if false on a later page, the way back is a reset to the
   * start.
   */
  canGoBack: boolean;
}

/** Our shop at the outside mall, which takes its customers from the app and shares through it. */
class YouZanTabPage extends BasePage<object, ShopState> {
  state = { pageDidFocus: false, showBack: false, canGoBack: false };
  private readonly home = setting('shopHome');
  private readonly shop = createRef<YouZanWebView>();
  private readonly session = createShopSession();
  private messages?: Subscription;
  /** The shop has asked for a log-in. */
  private hasCheckLogin = false;
  /** Somebody has logged in to the app since. */
  private loginFeedBack = false;

  componentDidMount(): void {
    this.messages = hearMessages(this.handlers);
    void this.session.start();
  }

  componentWillUnmount(): void {
    super.componentWillUnmount();
    this.messages?.remove();
    // A log-in may still be waiting for its response, which must not act once the page is gone.
    this.session.dropLogIn();
  }

  private reset = () => this.shop.current?.resetYouZanWebView();

  private handlers: MessageHandlers = {
    // Reloads rather than resets, unlike the two entries below.
    [MessageAction.ACTION_YON_ZAN_LOGIN]: () => this.shop.current?.reloadData(),
    [MessageAction.ACTION_YON_ZAN_LOGOUT]: this.reset,
    [MessageAction.MESSAGE_ACTION_USER_NOT_LOG]: this.reset,
    [MessageAction.MESSAGE_ACTION_USER_LOGIN]: () => {
      this.loginFeedBack = true;
      this.session.logIn();
    },
    [MessageAction.MESSAGE_ACTION_USER_LOGOUT]: () => {
      this.loginFeedBack = false;
      this.session.dropLogIn();
    },
    [MessageAction.ACTION_HOME_BUNDLE_WILL_APPEAR]: () => {
      // Acts only on a request left unanswered: asked and not logged in resets the shop, asked and
      // logged in keeps its page.
      if (!this.hasCheckLogin || this.loginFeedBack) return;
      // Cleared first, so one request causes one reset, however often the bundle appears
      // afterwards.
      this.hasCheckLogin = false;
      this.reset();
    },
  };

  private receiveNotice = (notice: YouZanNotice): void => {
    // Noted here for the next appearance; the session still gets the notice, whatever its type.
    if (notice.type === NEEDS_LOG_IN) this.hasCheckLogin = true;
    this.session.receiveNotice(notice);
  };

  /**
   * Runs at the start of each load; the address is compared as a whole, so the start page with an
   * added query counts as another page.
   */
  private startPage = ({ url = '', canGoBack = false }): void =>
    this.setState({ showBack: url !== this.home, canGoBack });

  private back = (): void => {
    // Without a history in the web view, going back would do nothing, so the shop starts over.
    if (this.state.canGoBack) this.shop.current?.goBack();
    else this.reset();
  };

  render() {
    return (
      <View style={styles.page}>
        <NavigationBar title="Kel商城" noLine isLeftShow={this.state.showBack} onLeftClick={this.back} />
        <YouZanWebView
          ref={this.shop}
          urlStr={this.home}
          onReceiveNotice={this.receiveNotice}
          onLoadingStart={this.startPage}
        />
      </View>
    );
  }
}

export default Page({ name: '首页-有赞商城', id: 'home_youzan' })(YouZanTabPage);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
