import { NavigationBar } from 'dovra-design';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { OrangeButton } from '@/component/button/OrangeButton';
import { ResultView } from '@/component/page/views/ResultView';
import { useBack } from '@/component/useBack';
import { UrlDispatcher } from '@/services';
import { ChatEntry } from '@/services/chat';
import { routeLink } from '@/services/link/routeLink';
import { Page } from '@/services/tracking';
import { CharityImages } from './CharityImages';

export const outcomes = {
  success: {
    picture: CharityImages.success,
    message: '正在为您努力生成订单',
    detail: '稍后可以刷新首页或在我的订单中查看',
    button: '查看订单',
    onPress: () => UrlDispatcher.push(routeLink('decoration', 'OrderList')),
  },
  failure: {
    picture: CharityImages.fail,
    message: '很抱歉，订单签约失败啦！',
    detail: '请联系客服帮您解决，不要重复提交订单哦',
    button: '联系客服',
    onPress: () => ChatEntry.push('同享小屋-提交结果'),
  },
};

function CharitySubmitResultPage(props: ScreenProps<{ isSuccess?: boolean | string }>) {
  const back = useBack(props, { to: 'pop' });
  const isSuccess = props.navigation.state.params?.isSuccess;
  // A route URL passes text.
  const { picture, message, detail, button, onPress } =
    outcomes[isSuccess && isSuccess !== 'false' ? 'success' : 'failure'];
  return (
    <View style={PreStyles.container}>
      <NavigationBar title="提交结果" onLeftClick={back} />
      <ResultView picture={picture} pictureStyle={styles.picture} title={message} subTitle={detail}>
        <OrangeButton text={button} onPress={onPress} style={styles.button} />
      </ResultView>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: PreDimens.p300, height: PreDimens.p300, marginTop: PreDimens.p60 },
  button: { width: PreDimens.p450, height: PreDimens.p104, marginTop: PreDimens.p226 },
});

export default Page({ name: '提交结果' })(CharitySubmitResultPage);
