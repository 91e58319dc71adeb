import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { staticPicture } from '../../info/staticPicture';

interface PictureButtonProps {
  label: string;
  source: ImageSourcePropType;
  style: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress(): void;
}

export const PictureButton = ({ label, source, style, disabled, onPress }: PictureButtonProps) => (
  <Press
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={[style, disabled && styles.disabled]}
  >
    <Image source={source} resizeMode="contain" style={styles.fill} />
  </Press>
);

/** A picture of the static host, stretched behind its parent's content. */
export const Backdrop = ({ name }: { name: string }) => (
  <Picture
    fallback={null}
    source={{ uri: staticPicture(`invite_reward_${name}.png`) }}
    resizeMode="stretch"
    style={StyleSheet.absoluteFill}
  />
);

export const EnvelopeText = ({ children }: { children: ReactNode }) => (
  <Text style={styles.text}>{children}</Text>
);

export const DrawsLeft = ({ howMany }: { howMany: number }) => (
  <EnvelopeText>
    您有<Text style={styles.count}>{howMany}</Text>次拆红包机会
  </EnvelopeText>
);

export const TitlePicture = () => (
  <View style={styles.title}>
    <Backdrop name="title" />
  </View>
);

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  disabled: { opacity: 0.6 },
  text: { fontSize: PreDimens.p38, textAlign: 'center', color: PreColors.white },
  count: { fontSize: PreDimens.p52, fontWeight: 'bold', color: PreColors.Yellow.yellow_1 },
  title: {
    position: 'absolute',
    top: PreDimens.p128,
    alignSelf: 'center',
    width: PreDimens.p600,
    height: PreDimens.p270,
  },
});
