/*
 * Registers the root component under the name that the tests give as `bundle`.
 */
import { AppRegistry } from 'react-native';
import { Planted } from './pages';

AppRegistry.registerComponent('planted', () => Planted);
