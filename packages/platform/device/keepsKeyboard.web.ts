import type { ViewProps } from 'react-native';

/** Props of a view whose press leaves the text field in use its focus, as on a phone. */
export const keepsKeyboard = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;
