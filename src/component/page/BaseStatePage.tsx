import { LoadingPicture, StateFace, stateFaces, statePictures } from 'dovra-design/core';
import { type Params, PreDimens, type ResponseEnvelope } from 'pre_box';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Code } from '../common/constants/Code';
import { BasePage } from './BasePage';

interface LoadState {
  loading?: boolean;
  /** Set by a page that found no network itself. */
  noNet?: boolean;
  isError?: boolean;
  errCode?: number;
  errorInfo?: string;
}

const longestLoading = 10_000;

/** The base of class screens whose whole content comes from one load. */
export class BaseStatePage<P = Params, S = object, Own = object> extends BasePage<P, S & LoadState, Own> {
  state = {
    pageDidFocus: false,
    loading: false,
    noNet: false,
    isError: false,
    errCode: Code.RSP_NET_BAD,
    errorInfo: '网络不好，小Kel迷路啦',
  } as BasePage<P, S & LoadState, Own>['state'];
  private watchdog?: ReturnType<typeof setTimeout>;

  /** Starts the load, which reports its outcome through the three methods below. */
  loadData(): void {}
  renderTitle(): ReactNode {
    return null;
  }
  renderPage(): ReactNode {
    return <View />;
  }

  componentDidMount(): void {
    this.scope.keepWhole({
      load: async () => this.clickToRefresh(),
      failure: () => (this.state.isError || this.state.noNet ? this.state : undefined),
    });
    this.checkNetConnect();
    this.watchdog = setTimeout(() => this.setErrorPage({ code: Code.RSP_NET_BAD }), longestLoading);
  }

  componentWillUnmount(): void {
    super.componentWillUnmount();
    clearTimeout(this.watchdog);
  }

  setLoadingPage(): void {
    this.move(() => ({ loading: true }));
  }

  /** A page that shows an error keeps it until it is asked for again. */
  setSuccessPage(): void {
    this.move(({ isError }) => (isError ? null : { loading: false }));
  }

  setErrorPage(response?: Partial<ResponseEnvelope>): void {
    this.move(({ loading }) =>
      loading
        ? {
            loading: false,
            isError: true,
            errorInfo: response?.ext?.msg ?? '',
            errCode: response?.code ?? Code.RSP_NET_BAD,
          }
        : null,
    );
  }

  clickToRefresh = (): void => {
    this.move(
      () => ({ isError: false, noNet: false }),
      () => this.checkNetConnect(),
    );
  };

  checkNetConnect(): void {
    this.loadData();
  }

  private move(change: (state: LoadState) => LoadState | null, done?: () => void): void {
    this.setState(change as never, done);
  }

  private renderState(): ReactNode {
    const { loading, noNet, isError, errCode, errorInfo }: LoadState = this.state;
    if (noNet) return <StateFace {...stateFaces.network_error} onPress={this.clickToRefresh} isRetry />;
    if (loading) return <StateFace picture={<LoadingPicture size={PreDimens.p300} />} isLoading />;
    if (!isError) return null;
    return (
      <StateFace
        picture={statePictures.serverError}
        title={errorInfo}
        hint={errCode === Code.RSP_NET_BAD ? '网络异常，请检查网络连接...' : undefined}
        onPress={this.clickToRefresh}
        isRetry
      />
    );
  }

  render(): ReactNode {
    const state = this.renderState();
    if (!state) return this.renderPage();
    return (
      <View style={{ flex: 1, backgroundColor: 'white' }}>
        {this.renderTitle()}
        {state}
      </View>
    );
  }
}
