/** A browser asks by itself when the app begins. */
export const isAllowed = async (_permission: string): Promise<boolean> => true;
