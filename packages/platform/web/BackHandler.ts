type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];

/** As on the phone: the newest handler is asked first, the first that answers true ends it. */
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

if (window.kelvraHost) {
  window.kelvraHost.pressBack = () => [...handlers].reverse().some((handler) => handler() === true);
}
