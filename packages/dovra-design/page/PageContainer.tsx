import { memo, type ReactNode, useDeferredValue } from 'react';
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { PageIndicator } from './PageIndicator';
import { PageIndicatorStatus, type PageState, type PageStatus } from './PageIndicatorStatus';

export interface PageContainerProps {
  /** The page's state; some pages keep the bare status. Without one the content shows. */
  indicator?: PageState | PageStatus | null;
  onIndicatorPress?: () => void;
  /** The loading view takes presses too, for a page that stays on it after a failure. */
  pressWhileLoading?: boolean;
  /** The press changes something in the service, so only a tap repeats it. */
  isWrite?: boolean;
  emptyImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A page's body: its content, or its state until there is content. */
export const PageContainer = memo(function PageContainer({
  indicator,
  onIndicatorPress,
  pressWhileLoading,
  isWrite,
  emptyImage,
  style,
  children,
}: PageContainerProps) {
  const { status, message } = (typeof indicator === 'string' ? { status: indicator } : indicator) ?? {};
  const isContent = !status || status === PageIndicatorStatus.SUCCESS;
  // Content that arrives renders in short pieces, between which the page takes presses and its spinner turns.
  const isReady = useDeferredValue(isContent) && isContent;
  return (
    <View style={[{ flex: 1 }, style]}>
      {isReady ? (
        children
      ) : (
        <PageIndicator
          status={isContent ? PageIndicatorStatus.LOADING : status}
          message={message}
          emptyImage={emptyImage}
          onIndicatorPress={onIndicatorPress}
          pressWhileLoading={pressWhileLoading}
          isWrite={isWrite}
        />
      )}
    </View>
  );
});
