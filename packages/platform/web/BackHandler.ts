type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];
const dialogs: (() => void)[] = [];

/** As on a phone: handlers run newest first, until one returns true. */
export const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    handlers.push(handler);
    return { remove: () => BackHandler.removeEventListener(_event, handler) };
  },
  removeEventListener(_event: 'hardwareBackPress', handler: Handler) {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  },
  exitApp() {
    window.kelvraHost?.modules.NativeUtil?.exitApp?.();
  },
};

/** A system alert takes every back press while it is open; the newest one gets it. */
export function takeBackPresses(request: () => void): () => void {
  dialogs.push(request);
  return () => {
    dialogs.splice(dialogs.lastIndexOf(request), 1);
  };
}

if (window.kelvraHost) {
  window.kelvraHost.pressBack = () => {
    const request = dialogs.at(-1);
    if (request) {
      request();
      return true;
    }
    return [...handlers].reverse().some((handler) => handler() === true);
  };
}
