import { PreColors, PreStyles, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { FunNativeUtils } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { Page } from '@/services/tracking';
import { CommentAction, type CommentParams } from './CommentAction';
import { CommentResultComponent, ResultButton } from './components/CommentResultComponent';

/** The life bundle's page index of `PublishHome`. */
const PUBLISH_HOME = 9;
const MALL_TAB = 1;

function showOffHome() {
  FunNativeUtils.fetchTokenEvents((token) => {
    if (!token) return;
    FunNativeUtils.attestationed(() => {
      FunNativeUtils.startModulePage('life', PUBLISH_HOME, '');
      FunNativeUtils.hideTabBar(false);
    });
  });
}

function openMall() {
  FunNativeUtils.switchHomeTab(MALL_TAB);
  FunNativeUtils.hideTabBar(false);
}

function CommentSuccessPage(props: ScreenProps<CommentParams>) {
  const finish = () => {
    refreshHome();
    CommentAction.finish(props.navigation, paramsOf<CommentParams>(props));
  };
  return (
    <View style={PreStyles.container}>
      <Title
        title="点评完成"
        isLeftShow={false}
        isRightShow
        rightShowType="text"
        rightText="完成"
        rightTextStyle={styles.finish}
        onRightClick={finish}
      />
      <CommentResultComponent
        imageSource={AfterSalesImages.sucess_icon}
        titleList={['亲爱的Kelvra用户，感谢您对我们的支持。', 'Kelvra生活祝您生活愉快，幸福安康！']}
      >
        <ResultButton text="晒晒新家" hasArrow onPress={showOffHome} />
        <ResultButton text="去Kel商城" hasArrow isOutlined onPress={openMall} />
      </CommentResultComponent>
    </View>
  );
}

const styles = StyleSheet.create({ finish: { color: PreColors.Orange.orange_4 } });

export default Page({ name: '验收点评成功页' })(CommentSuccessPage);
