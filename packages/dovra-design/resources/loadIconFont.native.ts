// The host application ships the font; React Native finds it by name.
export {};
