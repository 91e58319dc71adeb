import { Button } from 'dovra-design';
import { NavigatorStack, PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { BasePage } from '@/component/page';
import { Title } from '@/component/title/Title';
import { BackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import type { Id } from '../HouseInfo';
import { ResultNote } from './components/ResultNote';
import { SubmitApartmentActionService } from './SubmitApartmentActionService';

export interface SubmitApartmentSuccessParams {
  orderId: Id;
  orderStatus: number;
}

interface SuccessState {
  showLoading: boolean;
}

const signing = 4;

/** A bundle that a link has opened may have nothing else to return to. */
const ownPages = ['SubmitApartmentPage', 'SubmitApartmentSuccessPage'];

/** Tells the owner how it goes on with a house that was submitted. */
class SubmitApartmentSuccessPage extends BasePage<SubmitApartmentSuccessParams, SuccessState> {
  constructor(props: ScreenProps<SubmitApartmentSuccessParams>) {
    super(props);
    this.state = { showLoading: true };
  }

  componentDidMount(): void {
    this.loadData();
  }

  /** The order isn't shown, but has to exist before the owner continues. */
  private loadData = async (): Promise<void> => {
    const { orderId } = BasePage.getParams(this);
    await SubmitApartmentActionService.queryAllProductOrderDetailById(this, orderId);
    this.setState({ showLoading: false });
  };

  private backHome = (): void => {
    const [first] = NavigatorStack.currentRoutes() ?? [];
    FunNativeUtils.hideTabBar(false);
    if (ownPages.includes(first?.routeName)) FunNativeUtils.popToHomeView();
    else AppUtils.popToTop(this.props.navigation);
  };

  private renderResult() {
    const { orderStatus } = BasePage.getParams(this);
    const isSigning = orderStatus === signing;
    return (
      <>
        <ResultNote>
          {isSigning
            ? '您的信息我们已收到，我们排期后会尽快与您联系，祝生活愉快。'
            : 'Tavora服务将会为本户型设计多套方案供您选择\n并在交房后的1个月内进场交付'}
        </ResultNote>
        <Button onPress={this.backHome} style={!isSigning && styles.foot}>
          {isSigning ? '回到首页' : '返回首页'}
        </Button>
      </>
    );
  }

  render() {
    return (
      <View style={styles.page}>
        <BackAction navigation={this.props.navigation} onBack={() => FunNativeUtils.popToHomeView()} />
        <Title title="户型提交成功" isLeftShow={false} />
        {this.state.showLoading ? BasePage.renderLoading(this.loadData) : this.renderResult()}
        {BasePage.renderToast('center')}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: PreColors.white },
  foot: { position: 'absolute', bottom: PreDimens.p80 },
});

export default Page({ name: '提交户型成功' })(SubmitApartmentSuccessPage);
