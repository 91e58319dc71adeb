import { TextInput } from 'react-native-web';

// The page stack asks for the text field in use by the name that phones have for it.
const state = TextInput.State as unknown as Record<string, () => unknown>;
state.currentlyFocusedInput ??= state.currentlyFocusedField;
