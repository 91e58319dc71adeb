/** A picture file as a view's `source` takes it: an address in the browser, an asset number on the phone. */
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.gif' {
  const source: number;
  export default source;
}
declare module '*.jpg' {
  const source: number;
  export default source;
}
