import type { ViewProps } from 'react-native';

/** Keeps a press on the view from blurring the focused text input, as on a phone. */
export const keepsKeyboard = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;
