import { type ImageSourcePropType, View } from 'react-native';
import { LoadingPicture } from '../picture/LoadingPicture';
import { Dimens } from '../resources/Dimens';
import type { PageState } from './PageIndicatorStatus';
import { StateFace } from './StateFace';
import { stateFaces } from './stateFaces';

export interface PageIndicatorProps extends PageState {
  /** Replaces the picture when there are no data. */
  emptyImage?: ImageSourcePropType;
  onIndicatorPress?: () => void;
  pressWhileLoading?: boolean;
  /** The tap changes something in the service, so only a tap repeats it. */
  isWrite?: boolean;
}

/** Shown instead of a page's content. A tap retries the load. */
export function PageIndicator({
  status,
  message,
  emptyImage,
  onIndicatorPress,
  pressWhileLoading,
  isWrite,
}: PageIndicatorProps) {
  if (status === 'loading') {
    const onPress = pressWhileLoading ? () => onIndicatorPress?.() : undefined;
    const picture = <LoadingPicture size={Dimens.p200} />;
    return <StateFace picture={picture} title={message} onPress={onPress} isRetry={!isWrite} isLoading />;
  }
  const face = status && stateFaces[status];
  if (!face) return <View style={{ flex: 1 }} />;
  const own = message ? { title: message, hint: undefined } : undefined;
  const picture = status === 'no_data' && emptyImage ? emptyImage : face.picture;
  return (
    <StateFace
      {...face}
      {...own}
      picture={picture}
      onPress={() => onIndicatorPress?.()}
      isRetry={!isWrite && status !== 'no_data'}
    />
  );
}
