/**
 * Renders nothing, so a page can mount it in a browser too.
 */
export const KeepMicrophone = () => null;
