import { PageIndicatorStatus, type PageState, type PageStatus } from 'dovra-design';
import { useNavigation } from 'pre_box';
import { memo, type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppBar } from '../title';
import { PageIndicator } from './views/PageIndicator';

export interface FocusPageContainerProps {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Replaces the default back action. */
  onTitleLeftClick?: () => void;
  titleLeftImage?: ImageSourcePropType;
  leftTintColor?: StyleProp<ImageStyle>;
  rightView?: ReactElement;
  tittleStyle?: StyleProp<ViewStyle>;
  tittleNoLine?: boolean;
  hideTitle?: boolean;
  /** The page's state; a page that has none shows its content at once. */
  indicator?: PageState | null;
  onIndicatorPress?: (status: PageStatus) => void;
  /** Called each time the page comes on top. */
  onPageFocus?: () => void;
  /** Unused; names the page for readers of its code. */
  tag?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** True from the first focus of the page on, also when it is covered later. */
export function usePageFocus(onPageFocus?: () => void): boolean {
  const navigation = useNavigation();
  const [didFocus, setDidFocus] = useState(() => navigation?.isFocused() ?? true);
  const addListener = navigation?.addListener;
  const newest = useRef(onPageFocus);
  newest.current = onPageFocus;
  useEffect(() => {
    const subscription = addListener?.('didFocus', () => {
      setDidFocus(true);
      newest.current?.();
    });
    return () => subscription?.remove();
  }, [addListener]);
  return didFocus;
}

/** The frame of a page: its title bar, and below it the content or, until there is some, the page's state. */
export const FocusPageContainer = memo(function FocusPageContainer(props: FocusPageContainerProps) {
  const { indicator, children } = props;
  const didFocus = usePageFocus(props.onPageFocus);
  const { status, message } = indicator ?? {};

  let state: ReactElement | undefined;
  if (!didFocus && indicator) state = <PageIndicator status={PageIndicatorStatus.LOADING} />;
  else if (status && status !== PageIndicatorStatus.SUCCESS) {
    state = <PageIndicator status={status} message={message} onIndicatorPress={props.onIndicatorPress} />;
  }
  return (
    <View style={[styles.page, props.style]}>
      {props.hideTitle ? null : (
        <AppBar
          title={props.title}
          textStyle={props.textStyle}
          onLeftClick={props.onTitleLeftClick}
          leftImage={props.titleLeftImage}
          leftTintColor={props.leftTintColor}
          rightView={props.rightView}
          style={props.tittleStyle}
          noLine={props.tittleNoLine}
        />
      )}
      {state ?? children}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
