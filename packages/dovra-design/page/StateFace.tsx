import { isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { Press } from '../core/Press';
import { usePagePart } from '../core/WayBack';
import { Dimens } from '../resources/Dimens';
import { sharedCause, useAskAgain } from './askAgain';
import { stateFaces } from './stateFaces';
import { useStillLoading } from './stillLoading';

export interface StateFaceProps {
  /** A picture, or a view in its place. */
  picture?: ImageSourcePropType | ReactElement;
  pictureStyle?: StyleProp<ImageStyle>;
  title?: string;
  hint?: string;
  onPress?: () => void;
  /** The press repeats a failed load, and so does the next log-in. */
  isRetry?: boolean;
  isLoading?: boolean;
  /** The area that takes the press; it fills its parent by default. */
  style?: StyleProp<ViewStyle>;
  /** What stands under the texts, such as a button. */
  children?: ReactNode;
}

/** Names the cause that all present failures share, in place of the general texts. A page's own text stays. */
function explained(props: StateFaceProps): StateFaceProps {
  const { network_error, business_error } = stateFaces;
  const isGeneral = props.title === network_error?.title || props.title === business_error?.title;
  const cause = props.isRetry && isGeneral ? sharedCause() : undefined;
  return cause ? { ...props, ...business_error, title: cause, hint: undefined } : props;
}

/** What a page shows in place of its content: a picture, what happened, and what to do. */
export function StateFace(props: StateFaceProps) {
  const { picture, pictureStyle, title, hint, onPress, isRetry, style, children } = explained(props);
  usePagePart('states');
  useAskAgain(isRetry ? onPress : undefined);
  useStillLoading(Boolean(props.isLoading), isRetry ? onPress : undefined);
  const content = (
    <>
      {!picture || isValidElement(picture) ? (
        (picture as ReactElement)
      ) : (
        <Image source={picture as ImageSourcePropType} style={[styles.picture, pictureStyle]} />
      )}
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
      {children}
    </>
  );
  if (!onPress) return <View style={[styles.area, style]}>{content}</View>;
  return (
    <Press testID="page-state" onPress={onPress} style={[styles.area, style]}>
      {content}
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Dimens.p60 },
  picture: { width: Dimens.p300, height: Dimens.p300 },
  title: {
    marginTop: Dimens.p20,
    fontSize: Dimens.p34,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#423F3D',
  },
  hint: {
    marginTop: Dimens.p16,
    fontSize: Dimens.p28,
    textAlign: 'center',
    color: '#8D8B8A',
  },
});
