import { useContext } from 'react';
import { StatusBar } from 'react-native';
import { PageInFront } from './PageInFront';

/** Makes the phone's time and signs white while the page is on top. For pages that are dark behind them. */
export const LightStatusBar = () => useContext(PageInFront) && <StatusBar barStyle="light-content" />;
