import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { OrangeButton } from '@/component/button/OrangeButton';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { BasePage } from '@/component/page';
import { Title } from '@/component/title';
import { BackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { ModuleImages } from './ModuleImages';

const goHome = () => FunNativeUtils.popToHomeView();

class JoinActivitySuccessPage extends BasePage {
  private openOrders = () =>
    this.scope.leave(() => AppUtils.replacePage(this.props.navigation, 'OrderList', {}));

  render() {
    return (
      <View style={PreStyles.container}>
        <BackAction navigation={this.props.navigation} onBack={goHome} />
        <Title title="活动参加成功" isLeftShow={false} />
        <View style={styles.body}>
          <Image source={ModuleImages.join_success} style={styles.picture} />
          <Text style={styles.title}>恭喜你成功参加活动！</Text>
          <Text style={styles.line}>
            已参加活动详情可至
            <Text role="link" onPress={this.openOrders} style={styles.link}>
              我的－我的订单
            </Text>
            中查看
          </Text>
        </View>
        <FootBar>
          <OrangeButton text="回到首页" onPress={goHome} style={styles.button} />
        </FootBar>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  body: { ...PreStyles.center, flex: 1 },
  picture: { width: PreDimens.p310, height: PreDimens.p338 },
  title: { marginTop: PreDimens.p72, fontSize: PreDimens.p38, fontWeight: 'bold', color: PreColors.tvBlack4 },
  line: { marginTop: PreDimens.p24, fontSize: PreDimens.p26, color: PreColors.warmGrey },
  link: { color: PreColors.Orange.orange_4 },
  button: { margin: PreDimens.p60 },
});

export default Page({ name: '参加活动成功' })(JoinActivitySuccessPage);
