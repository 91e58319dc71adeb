/** The host application's own fetch, which the phone's network switch doesn't affect. */
export const request = window.fetch.bind(window);

/** On a phone without network the requests of that window fail as they do on a phone. */
export function cutNetwork(realm: Window & typeof globalThis, isOnline: () => boolean): void {
  const { fetch, XMLHttpRequest } = realm;
  realm.fetch = (input, init) =>
    isOnline()
      ? fetch.call(realm, input as RequestInfo, init)
      : realm.Promise.reject(new realm.TypeError('Network request failed'));

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    if (isOnline()) send.call(this, body);
    else realm.queueMicrotask(() => this.dispatchEvent(new realm.ProgressEvent('error')));
  };
}
