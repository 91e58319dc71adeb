import { Colors, Dimens, Image } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { ImageBackground, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import type { CornerMark, MenuNode } from '@/services/session/PersonalCenter';
import iconTips from './images/icon_tips.png';

interface MenuItemProps {
  node: MenuNode;
  marks?: CornerMark[];
  onPress: (node: MenuNode) => void;
  style?: StyleProp<ViewStyle>;
}

export function MenuItem({ node, marks, onPress, style }: MenuItemProps) {
  const mark = marks?.findLast(({ id }) => id === node.id)?.cornerMark;
  return (
    <Press
      onPress={() => onPress(node)}
      guard={500}
      pressedStyle={{ opacity: 0.7 }}
      style={[styles.item, style]}
    >
      {node.icon ? <Image source={{ uri: node.icon }} style={styles.picture} /> : null}
      <Text numberOfLines={1} style={styles.title}>
        {node.copyWriter}
      </Text>
      {mark ? (
        <ImageBackground source={iconTips} style={styles.mark}>
          <Text style={styles.markText}>{mark}</Text>
        </ImageBackground>
      ) : null}
    </Press>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', paddingVertical: Dimens.p20 },
  picture: { width: Dimens.p80, height: Dimens.p80 },
  title: { marginTop: Dimens.p16, fontSize: Dimens.p26, fontWeight: '500', color: Colors.Dark },
  mark: {
    position: 'absolute',
    top: Dimens.p4,
    left: '54%',
    width: Dimens.p82,
    height: Dimens.p36,
    alignItems: 'center',
    justifyContent: 'center',
  },
  markText: { fontSize: Dimens.p18, color: 'white' },
});
