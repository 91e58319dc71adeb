import { PageInFront } from 'dovra-design/core';
import { useContext } from 'react';
import { StatusBar } from 'react-native';

/** Makes the phone's time and signs white while the page is on top. For pages that are dark behind them. */
export const LightStatusBar = () => useContext(PageInFront) && <StatusBar barStyle="light-content" />;
