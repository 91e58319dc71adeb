/** The answer to the next pictures. */
export const phone = { save: async (): Promise<void> => {} };

export const CameraRoll = { saveAsset: () => phone.save() };
