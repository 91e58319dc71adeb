import type * as Toolkit from 'react-native';

// Each name loads its part of the toolkit when it is first used, as in the toolkit itself.
const toolkit: typeof Toolkit = require('react-native');

/** `react-native` in the phones' bundles: the toolkit, with the differences that all pages need. */
module.exports = Object.create(toolkit, {
  ScrollView: { get: () => require('./ScrollView').ScrollView },
  Text: { get: () => require('./Text').Text },
  TextInput: { get: () => require('./TextInput').TextInput },
});
