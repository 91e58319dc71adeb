import { StatusBar } from 'react-native';

/**
 * Shows this bundle's status bar again after another one has closed. An iPhone has one for the whole application, and
 * each bundle sends only what differs from what it sent before.
 */
export function repeatBarStyle(): void {
  const other = StatusBar.pushStackEntry({ barStyle: 'default' });
  setTimeout(() => StatusBar.popStackEntry(other));
}
