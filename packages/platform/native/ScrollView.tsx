import { type Ref, useImperativeHandle, useRef } from 'react';
import { Dimensions, type ScrollViewProps, StyleSheet, ScrollView as ToolkitScrollView } from 'react-native';
import { AbovePhoneBar } from '../device/look/AbovePhoneBar';
import { useClearEnd } from '../device/look/useClearEnd';

const toolkit = { Dimensions, StyleSheet };

function Scroll({ ref, ...props }: ScrollViewProps & { ref?: Ref<ToolkitScrollView> }) {
  const view = useRef<ToolkitScrollView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  const end = useClearEnd(toolkit, view, props);
  const list = <ToolkitScrollView {...props} {...end} ref={view} />;
  return props.horizontal ? list : <AbovePhoneBar value>{list}</AbovePhoneBar>;
}

/** React Native's lists read its context in development. */
export const ScrollView = Object.assign(Scroll, ToolkitScrollView);
