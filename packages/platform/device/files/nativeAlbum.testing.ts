export const phone = {
  /** Android 9 and older refuse each picture until the person has allowed it. */
  mayWrite: true,
  /** The answer to the next pictures. */
  save: async (): Promise<void> => {},
};

export const CameraRoll = {
  async saveAsset() {
    if (!phone.mayWrite) throw new Error('open failed: EACCES (Permission denied)');
    await phone.save();
  },
};
