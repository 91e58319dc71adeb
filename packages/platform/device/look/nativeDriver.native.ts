/** For `useNativeDriver` of every animation of transform, opacity or colour. Layout can't use it. */
export const nativeDriver: boolean = true;
