import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On a phone a field alone has the focus, and there is no Escape key. */
export const useDialogFocus = (_view: RefObject<View | null>, _isOpen: boolean, _onEscape: () => void) => {};
