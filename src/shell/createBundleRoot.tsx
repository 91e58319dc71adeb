import { afterStartUp, type BundleName, events, host, reportCrash } from '@kelvra/platform';
import { OverlayHost } from 'dovra-design/core';
import { NavigatorStack, type Params, warn } from 'pre_box';
import { type ReactNode, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { BackHandler, StatusBar, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { recoverPages, tapTime } from '@/component/page/PageScope';
import { loadHosts } from '@/services/address/servers';
import { tagConnect } from '@/services/mqtt/RouterLabelClient';
import { claimCache } from '@/services/session/claimCache';
import { noteAct, noteHostAct } from '@/services/session/logInTurn';
import type { AnswerBack } from './backRule';
import type { Visit } from './createStore';
import { SessionOver } from './emptyPage/SessionOver';
import type { ChooseRoute, FirstRoute, LaunchProps } from './firstRoute';
import { RouteStack } from './navigation/RouteStack';
import { loadScreen } from './navigation/useScreen';
import { knownRoute, type Preload, type ScreenTable } from './routeTable';

function recoverAfterTap(): false {
  noteAct();
  recoverPages(tapTime);
  return false;
}

/** A screen reader on Android, a key in a browser and the keyboard's send key press without a touch. */
const untouched = { onClickCapture: noteAct, onKeyDownCapture: noteAct, onSubmitEditingCapture: noteAct };

interface VisitableStore {
  reset(): void;
  open(): Visit;
}

export interface BundleConfig {
  name: BundleName;
  routes: ScreenTable;
  dispatchRouter: ChooseRoute;
  /** Opens for a first route that the table lacks. */
  unknownRoute?: string;
  /** Where the first page finds its params: among its own, in `screenProps`, or in both places. */
  firstParams: 'route' | 'screenProps' | 'both';
  handleBack: AnswerBack;
  store?: VisitableStore;
  /** Requests of this bundle carry the user's routing label. */
  hasRoutingLabel?: boolean;
  hasSwipeBack?: boolean;
  /** The first page renders without waiting for the hosts; its requests still wait. */
  rendersAtOnce?: boolean;
  /** Called with the new top page, the previous one and the stack's first. */
  onMove?(routeName: string, previous: string, firstRoute: string): void;
  /** Runs once the hosts are known; may return a cleanup for when the root unmounts. */
  onStart?(): (() => void) | undefined;
  /** Rendered above all pages. */
  above?(launch: LaunchProps): ReactNode;
}

/** Milliseconds that a first page may wait for its data, so that it renders once instead of twice. */
const patience = 50;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

const isEqual = (one: Params, other: Params): boolean => {
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length && names.every((name) => Object.is(one[name], other[name]))
  );
};

/** Loads the hosts and starts the bundle's own services; gives what waits for both. */
function useStart({ hasRoutingLabel, onStart }: BundleConfig): () => Promise<void> {
  const start = useRef<Promise<void>>(undefined);
  useLayoutEffect(() => {
    let isOpen = true;
    let stop: (() => void) | undefined;
    const run = async () => {
      claimCache().catch(warn);
      await loadHosts();
      if (!isOpen) return;
      if (hasRoutingLabel) void afterStartUp().then(() => (isOpen ? tagConnect() : undefined));
      stop = onStart?.();
    };
    start.current = run().catch(reportCrash);
    return () => {
      isOpen = false;
      stop?.();
    };
  }, [hasRoutingLabel, onStart]);
  return useCallback(async () => start.current, []);
}

interface InitRoute extends FirstRoute {
  launch: LaunchProps;
  /** Each one has a stack of its own. */
  count: number;
  preloaded?: Preload;
}

/** The first route of the newest launch that names one. */
function useInitRoute(config: BundleConfig, props: LaunchProps): InitRoute | undefined {
  const started = useStart(config);
  const [initRoute, setInitRoute] = useState<InitRoute>();
  const [launch, setLaunch] = useState(props);
  if (!isEqual(launch, props)) setLaunch(props);
  const launches = useRef({ count: 0, chosen: 0 });
  // A closed root preloads nothing: no page would end what that begins.
  useLayoutEffect(() => {
    const { current } = launches;
    return () => {
      current.chosen = Number.POSITIVE_INFINITY;
    };
  }, []);

  useLayoutEffect(() => {
    const count = ++launches.current.count;
    const open = async () => {
      const route = await config.dispatchRouter(launch);
      if (!route || launches.current.chosen > count) return;
      if (route.isFallback && launches.current.chosen) return;
      launches.current.chosen = count;
      const routeName = knownRoute(config.routes, route.routeName, config.unknownRoute);
      const hosts = config.rendersAtOnce ? undefined : started();
      // The page reports a screen that can't be loaded.
      const [screen] = await Promise.all([loadScreen(config.routes[routeName]).catch(() => {}), hosts]);
      if (launches.current.chosen !== count) return;
      noteHostAct();
      const preloaded = screen?.preload?.(route.params ?? {});
      if (preloaded) await Promise.race([preloaded.response.catch(() => {}), wait(patience)]);
      if (launches.current.chosen === count) setInitRoute({ ...route, routeName, launch, count, preloaded });
    };
    open().catch(reportCrash);
  }, [config, launch, started]);
  return initRoute;
}

/**
 * A root without a page leaves the back button to the host, which closes it. But an older root of the bundle would
 * get the press first, and go back a page that nobody sees.
 */
function useBackBeforeFirstPage(hasPage: boolean): void {
  useEffect(() => {
    if (hasPage) return;
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!NavigatorStack.currentNavigator()) return false;
      NavigatorStack.goBackHomePage();
      return true;
    });
    return () => press.remove();
  }, [hasPage]);
}

/** Gives the pages of one launch models of their own. */
function VisitRoot({ store, children }: { store: VisitableStore; children(visit: Visit): ReactNode }) {
  const [visit] = useState(() => store.open());
  // The pages' own cleanups run after this one, and may still write into their models.
  useEffect(() => () => queueMicrotask(visit.close), [visit]);
  return <Provider store={visit.store as never}>{children(visit)}</Provider>;
}

function BundleRoot({ config, launch }: { config: BundleConfig; launch: LaunchProps }) {
  const { firstParams, store } = config;
  const initRoute = useInitRoute(config, launch);
  // The host's own swipe would close all pages at once, without asking about unsaved work.
  useLayoutEffect(() => host.NativeUtil?.gesturesEnabled?.(false), []);
  useBackBeforeFirstPage(initRoute !== undefined);
  const renderStack = (initRoute: InitRoute, visit?: Visit) => (
    <>
      <RouteStack
        key={initRoute.count}
        bundle={config.name}
        routes={config.routes}
        first={{
          routeName: initRoute.routeName,
          preloaded: initRoute.preloaded,
          params: firstParams === 'screenProps' ? undefined : initRoute.params,
        }}
        screenProps={firstParams === 'route' ? undefined : initRoute.params}
        visit={visit}
        hasSwipeBack={config.hasSwipeBack}
        handleBack={config.handleBack}
        onMove={(routeName, previous) => config.onMove?.(routeName, previous, initRoute.routeName)}
      />
      {config.above?.(initRoute.launch)}
    </>
  );
  const content = (
    <View style={styles.root} onStartShouldSetResponderCapture={recoverAfterTap} {...untouched}>
      {/* Otherwise Android's clock stays white once a dark page has closed. */}
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      {initRoute && !store && renderStack(initRoute)}
      {initRoute && store && (
        <VisitRoot key={initRoute.count} store={store}>
          {(visit) => renderStack(initRoute, visit)}
        </VisitRoot>
      )}
      <OverlayHost />
    </View>
  );
  return store ? <Provider store={store as never}>{content}</Provider> : content;
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#FFFFFF' } });

/**
 * The host may keep a root while the session passes to somebody else: then the home begins anew, and all other pages
 * end.
 */
function RootOfOnePerson({ config, launch }: { config: BundleConfig; launch: LaunchProps }) {
  const [person, setPerson] = useState(0);
  const [ended, setEnded] = useState<LaunchProps>();
  const newest = useRef(launch);
  newest.current = launch;
  useEffect(() => {
    const change = events.addListener('newPerson', () => {
      setPerson((count) => count + 1);
      setEnded(newest.current);
    });
    return () => change.remove();
  }, []);
  const isHome = config.name === 'home' && !launch.app_router;
  if (ended && !isHome && isEqual(ended, launch)) return <SessionOver />;
  return <BundleRoot key={person} config={config} launch={launch} />;
}

/** The component that the host application shows when it opens the bundle. */
export const createBundleRoot = (config: BundleConfig) => (launch: LaunchProps) => (
  <RootOfOnePerson config={config} launch={launch} />
);
