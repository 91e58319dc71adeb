/** A browser asks by itself when the camera opens. */
export const requestCamera = async (): Promise<boolean> => true;
