// The host application carries the font; the toolkit finds it by its name.
export {};
