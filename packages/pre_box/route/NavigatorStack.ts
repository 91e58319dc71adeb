import { Emitter, host, phoneOS } from '@kelvra/platform';
import type { Navigation, NavigatorContainer, Route } from './navigation';

let decorationStack: NavigatorContainer[] = [];
const changes = new Emitter();

function change(next: NavigatorContainer[]): void {
  decorationStack = next;
  changes.emit('change');
}

const currentNavigator = (): NavigatorContainer | undefined => decorationStack.at(-1);
const currentRoutes = (): Route[] | undefined => currentNavigator()?.nav?.routes;

/** Runs `close` unless the root is already closing: a second call would close the host's page below it. */
function leaveOnce(close: () => void): void {
  if (currentNavigator()?.beginLeaving?.() !== false) close();
}

function closeHostPage(): void {
  if (phoneOS() === 'ios') host.NativeUtil?.popViewController?.();
  else host.NativeUtil?.finish?.();
}

/** Closes the host's page that holds the bundle, whatever the stack holds. */
const goBackHomePage = (): void => leaveOnce(closeHostPage);

/** The navigators of this bundle's open roots; the newest one is the current. */
export const NavigatorStack = {
  get decorationStack(): readonly NavigatorContainer[] {
    return decorationStack;
  },

  push(_bundleName: string, container: NavigatorContainer): void {
    change([...decorationStack, container]);
  },

  /** Without a container the newest is removed. A root that closes below a newer one passes its own. */
  pop(container = currentNavigator()): void {
    change(decorationStack.filter((other) => other !== container));
  },

  watch(listener: () => void): () => void {
    const subscription = changes.addListener('change', listener);
    return () => subscription.remove();
  },

  /** Another root of the bundle has opened above this one. */
  isCovered: (container: NavigatorContainer): boolean =>
    decorationStack.includes(container) && container !== currentNavigator(),

  currentNavigator,
  currentRoutes,
  getStackIndex: (): number => currentNavigator()?.nav?.index ?? 0,
  goBackHomePage,
  leaveOnce,
  closeHostPage,

  /** One page back, or out of the bundle from its only page. */
  goBack(navigation: Pick<Navigation, 'pop' | 'isClosed'>): void {
    if (navigation.isClosed?.()) return;
    if ((currentRoutes()?.length ?? 0) > 1) navigation.pop();
    else goBackHomePage();
  },
};
