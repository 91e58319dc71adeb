import type { OpenRoute } from '@kelvra/platform';
import type { Params } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppUtils } from '../common/utils/AppUtils';
import { BasePage } from './BasePage';
import type { TitleModel } from './TitleModel';

interface TemplateState {
  /** Whether the loading overlay is shown. */
  showPreLoading?: boolean;
}

/** The base of class screens that fill a fixed layout: dialogs, title bar, content. */
export class BaseTemplatePage<P = Params, S = object, Own = object> extends BasePage<
  P,
  S & TemplateState,
  Own
> {
  renderModal(): ReactNode {
    return null;
  }
  renderTitle(): ReactNode {
    return null;
  }
  renderBody(): ReactNode {
    return null;
  }

  renderLoading = BasePage.renderLoading;
  renderLoadingA = BasePage.renderLoadingA;
  renderToast = BasePage.renderToast;
  getTitleView = (title: string, model?: TitleModel) => BasePage.renderTitle(this, title, model);
  renderPreLoading = () => BasePage.renderPreLoading((this.state as TemplateState).showPreLoading);

  getParams = (): P => BasePage.getParams(this);
  isTextEmpty = (value: unknown): boolean => !value;
  showToast = (text: string): void => BasePage.showToast(this, text);
  redirectPage: OpenRoute = (routeName, ...params) =>
    AppUtils.redirectPage(this.props.navigation, routeName, ...params);

  /** Shows the error in the loading view; a tap there retries. */
  loadError(): void {
    this.refs.loading?.processContent();
  }

  showPreloading(): void {
    this.refs.preloading?.startAnimation();
    this.setState({ showPreLoading: true } as never);
  }

  dismissPreloading(): void {
    this.refs.preloading?.stopAnimation();
    this.setState({ showPreLoading: false } as never);
  }

  render(): ReactNode {
    return (
      <View style={styles.page}>
        {this.renderModal()}
        {this.renderTitle()}
        {this.renderBody()}
        {this.renderPreLoading()}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F1F1F1' } });
