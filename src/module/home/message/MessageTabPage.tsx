import type { Subscription } from '@kelvra/platform';
import { Dimens, Message, NavigationBar, RefreshScrollView } from 'dovra-design';
import { StyleSheet, View } from 'react-native';
import { BasePage } from '@/component/page/BasePage';
import { FunNativeUtils, MessageAction, UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { EventFunc, Page } from '@/services/tracking';
import { assets } from '../assets';
import { store, useStore } from '../store';
import { colors } from '../tab/colors';
import { greeting } from './chatPreview';
import { MessageRow } from './MessageRow';
import { noNews } from './unreadMessages';
import '../mine/userModel';
import '../feed/model/homeModel';

const refresh = () => Message.sendMessage(MessageAction.ACTION_ACTION_MESSAGE_REFRESH, {});

/** A visitor is led to the log-in instead. */
function open(click: { name: string; id: string }, address: (token: string) => string): void {
  EventFunc(click)({ page_title: '消息主页' });
  FunNativeUtils.fetchToken((token) => {
    if (token) UrlDispatcher.push(address(token));
    else FunNativeUtils.fetchTokenEvents(() => {});
  });
}

const openChat = () =>
  open({ name: '点击客服聊天入口', id: 'action_im_enter' }, (token) =>
    routeLink('im', 'ChatRoom', { token }),
  );

const openSystemMessages = () =>
  open({ name: '点击系统通知入口', id: 'action_sys_notifaction_enter' }, () =>
    routeLink('user', 'HomeSystemMessage', {
      localFrom: 'HomeMessage',
      orderId: store.getState().homeModel.orderId || undefined,
    }),
  );

function Conversations() {
  const { imMessageInfo: chat, systemMessageInfo: system } = useStore(({ userModel }) => userModel);
  return (
    <View style={styles.rows}>
      <MessageRow
        picture={assets.assistant_avatar}
        title="小Kel"
        count={chat.imCount}
        content={chat.imContent || greeting}
        time={chat.imTime}
        onPress={openChat}
      />
      <View style={styles.line} />
      <MessageRow
        picture={assets.system_message}
        title="系统消息"
        count={system.systemCount}
        content={system.systemContent || noNews}
        time={system.systemTime}
        onPress={openSystemMessages}
      />
    </View>
  );
}

/** The chat with the customer service, and the messages of the service. */
class MessageTabPage extends BasePage<object, { isRefreshing: boolean }> {
  state = { pageDidFocus: false, isRefreshing: false };
  private focus?: Subscription;

  componentDidMount(): void {
    this.focus = this.props.navigation.addListener('didFocus', refresh);
  }

  componentWillUnmount(): void {
    super.componentWillUnmount();
    this.focus?.remove();
  }

  private pull = (): void => {
    refresh();
    this.setState({ isRefreshing: true });
    this.scope.after(300, () => this.setState({ isRefreshing: false }));
  };

  render() {
    return (
      <View style={styles.page}>
        <NavigationBar title="消息" isLeftShow={false} noLine />
        <RefreshScrollView refreshType="gif" refreshing={this.state.isRefreshing} onRefresh={this.pull}>
          <Conversations />
        </RefreshScrollView>
      </View>
    );
  }
}

export default Page({ name: '首页-消息', id: 'home_message' })(MessageTabPage);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  rows: { margin: Dimens.p24, borderRadius: Dimens.p24, overflow: 'hidden', backgroundColor: 'white' },
  line: { height: StyleSheet.hairlineWidth, marginLeft: Dimens.p150, backgroundColor: '#E8E5E2' },
});
