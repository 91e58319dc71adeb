import { NavigationBar } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { BasePage } from '../page/BasePage';
import { SiteFrame } from './SiteFrame';

export interface WebViewParams {
  url?: string;
  title?: string;
  /** Set by the page: what the phone's back button does here. */
  backPressed?: () => void;
}

/** A web page under a title bar. */
export default class WebViewPage extends BasePage<WebViewParams, Pick<WebViewParams, 'url' | 'title'>> {
  constructor(props: ScreenProps<WebViewParams>) {
    super(props);
    const { url, title } = paramsOf(this.props);
    this.state = { url, title };
    props.navigation.setParams({ backPressed: this.back });
  }

  private back = () => leavePage(this.props.navigation);

  render() {
    const { url, title } = this.state;
    return (
      <View style={styles.page}>
        <NavigationBar
          title={title}
          isLeftShow
          isRightShow={false}
          noLine={false}
          onLeftClick={this.back}
          style={styles.bar}
        />
        <SiteFrame url={url} headers={{ kelvra: 'dovra-rn' }} scrollEnabled style={styles.content} />
        {BasePage.renderToast()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  bar: { zIndex: 1 },
  content: { width: PreDimens.fill_width },
});
