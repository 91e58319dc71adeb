import { DURATION, type Params, PreLoading, PreRouterUtils, type ScreenProps } from 'pre_box';
import { Component, createContext, type ReactNode, type Ref, useCallback, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BackNavigation } from '../BackController';
import { Title } from '../title';
import { ToastView } from '../toast/ToastView';
import { PageScope } from './PageScope';
import { DefaultTitleModel, type TitleModel } from './TitleModel';
import { usePageScope } from './usePageScope';
import { PageLoading, type PageLoadingProps } from './views/PageLoading';

/** The views that a page reaches by name; each is set while it is mounted. */
export interface PageViews {
  loading?: PageLoading;
  toast?: ToastView;
  preloading?: PreLoading;
}

interface FocusState {
  /** Set by pages that wait for their first focus. */
  pageDidFocus?: boolean;
}

const PageHolder = createContext<{ refs: PageViews } | undefined>(undefined);

/** Registers a view in the `refs` of the page that renders it. */
function usePageView<Name extends keyof PageViews>(name: Name): Ref<NonNullable<PageViews[Name]>> {
  const page = useContext(PageHolder);
  return useCallback(
    (view: PageViews[Name] | null) => {
      if (page) page.refs[name] = view ?? undefined;
    },
    [page, name],
  );
}

/** A child ends the scope, so that a screen that overrides `componentWillUnmount` cannot forget to. */
function ScopeOfPage({ scope }: { scope: PageScope }) {
  usePageScope(scope);
  return null;
}

const LoadingOfPage = (props: PageLoadingProps) => <PageLoading {...props} ref={usePageView('loading')} />;
const PreLoadingOfPage = (props: { isModal?: boolean }) => (
  <PreLoading {...props} ref={usePageView('preloading')} />
);
const ToastOfPage = (props: { position?: string; style?: StyleProp<ViewStyle> }) => (
  <ToastView {...props} ref={usePageView('toast')} />
);

/**
 * The base of class screens: `class OrderPage extends BasePage<OrderParams, OrderState>`. A screen that gets
 * props besides its navigation names them as the third type.
 */
export class BasePage<P = Params, S = object, Own = object> extends Component<
  ScreenProps<P> & Own,
  S & FocusState
> {
  refs: PageViews = {};
  /** Guards the page's writes, timers and exit. */
  readonly scope = new PageScope();
  state = { pageDidFocus: false } as Readonly<S & FocusState>;

  constructor(props: ScreenProps<P> & Own) {
    super(props);
    const { render } = this;
    this.render = () => (
      <PageHolder value={this}>
        <ScopeOfPage scope={this.scope} />
        {render.call(this)}
      </PageHolder>
    );
  }

  componentWillUnmount(): void {
    this.refs.preloading?.stopAnimation();
  }

  /** Mutates the state without re-rendering; the change shows at the next render. */
  mergeState(values: Partial<S & FocusState>): void {
    Object.assign(this.state, values);
  }

  goBack(): void {
    this.props.navigation.goBack();
  }

  static renderBaseTitle(page: TitledPage, model?: TitleModel): ReactNode {
    const { title, ...rest } = model ?? DefaultTitleModel.model;
    return BasePage.renderTitle(page, title, { ...rest, style: undefined });
  }

  /** The back arrow calls the model's `onLeftClick`; without it the arrow does nothing. */
  static renderTitle(
    page: TitledPage,
    title?: string,
    { style, isRightShow, onLeftClick, onRightClick }: TitleModel = DefaultTitleModel.model,
  ): ReactNode {
    return (
      <Title
        navigation={page.props.navigation}
        title={title}
        style={style}
        isRightShow={isRightShow}
        onLeftClick={() => onLeftClick?.()}
        onRightClick={() => onRightClick?.()}
      />
    );
  }

  /** What the page shows until it has content, and when it gets none. A tap there calls `refresh`. */
  static renderLoading(refresh?: () => void): ReactNode {
    return <LoadingOfPage refreshListener={() => refresh?.()} />;
  }

  /** The same for a page that waits for its first focus. */
  static renderLoadingA(refresh: (() => void) | undefined, page: { state: FocusState }): ReactNode {
    return page.state.pageDidFocus ? BasePage.renderLoading(refresh) : <View style={styles.blank} />;
  }

  /** The loading overlay that blocks the page. */
  static renderPreLoading(isModal?: boolean): ReactNode {
    return <PreLoadingOfPage isModal={isModal} />;
  }

  static renderToast(position = 'top', style?: StyleProp<ViewStyle>): ReactNode {
    return <ToastOfPage position={position} style={style} />;
  }

  static showToast(page: { refs: PageViews }, text: string): void {
    page.refs.toast?.show(text, DURATION.LENGTH_SHORT);
  }

  /** The page's route params, else the bundle's launch props. */
  static getParams = PreRouterUtils.getParams;
}

interface TitledPage {
  props: { navigation: BackNavigation };
}

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: 'white' } });
