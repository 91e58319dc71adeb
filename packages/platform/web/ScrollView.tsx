import { type Ref, useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { Dimensions, StyleSheet, ScrollView as ToolkitScrollView } from 'react-native-web';
import { AbovePhoneBar } from '../device/look/AbovePhoneBar';
import { useClearEnd } from '../device/look/useClearEnd';
import { dragWithMouse } from './dragWithMouse';
import { reportDrags } from './reportDrags';

type Props = ScrollViewProps & { ref?: Ref<ToolkitScrollView> };

const toolkit = { Dimensions, StyleSheet };

/** react-native-web's `ScrollView` with mouse dragging and with drag and momentum events. */
export function ScrollView({ ref, ...props }: Props) {
  const { horizontal, scrollEnabled = true } = props;
  const view = useRef<ToolkitScrollView>(null);
  const handlers = useRef(props);
  useEffect(() => {
    handlers.current = props;
  });

  // react-native-web's ref is the DOM element itself, with the scroll view's methods on it.
  const node = () => view.current as unknown as HTMLElement;
  useEffect(() => reportDrags(node(), () => handlers.current), []);
  useEffect(
    () => (scrollEnabled ? dragWithMouse(node(), Boolean(horizontal)) : undefined),
    [horizontal, scrollEnabled],
  );

  const keep = (value: ToolkitScrollView | null) => {
    view.current = value;
    if (typeof ref === 'function') ref(value);
    else if (ref) ref.current = value;
  };
  const end = useClearEnd(toolkit, view, props);
  const list = <ToolkitScrollView scrollEventThrottle={16} {...props} {...end} ref={keep} />;
  return horizontal ? list : <AbovePhoneBar value>{list}</AbovePhoneBar>;
}
