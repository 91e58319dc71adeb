import { keepsKeyboard } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IMenuAction } from '../ChatMessage';
import { chatColors, MENU_ACTION_HEIGHT, MENU_HEIGHT } from '../chatLayout';
import camera from '../images/icon_im_menu_camera.png';
import photo from '../images/icon_im_menu_photo.png';
import { charFromEmojiObject, emojiTable } from './emoji';

const COLUMNS = 8;
const glyphSide = Math.floor((Dimens.fill_width - 20) / COLUMNS);
const itemWidth = Dimens.fill_width / 4;

function EmojiGrid({ onEmojiSelected }: { onEmojiSelected(glyph: string): void }) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="always"
      contentContainerStyle={[styles.grid, { paddingBottom: glyphSide }]}
    >
      {emojiTable.map(charFromEmojiObject).map((glyph) => (
        <Press
          key={glyph}
          {...keepsKeyboard}
          style={[styles.centred, { width: glyphSide, height: glyphSide }]}
          pressedStyle={styles.pressed}
          onPress={() => onEmojiSelected(glyph)}
        >
          <Text style={styles.glyph}>{glyph}</Text>
        </Press>
      ))}
    </ScrollView>
  );
}

const moreItems = [
  { name: '照片', picture: photo, action: IMenuAction.TAKE_PHOTO },
  { name: '拍摄', picture: camera, action: IMenuAction.PICKER_CAMERA },
];

function MoreMenu({ onMenuAction }: { onMenuAction(action: number): void }) {
  return (
    <View style={styles.more}>
      {moreItems.map(({ name, picture, action }) => (
        <Press
          key={name}
          guard={500}
          style={[styles.centred, { width: itemWidth, height: MENU_ACTION_HEIGHT }]}
          pressedStyle={styles.pressed}
          onPress={() => onMenuAction(action)}
        >
          <Image source={picture} style={{ width: itemWidth - 30, height: itemWidth - 30 }} />
          <Text style={styles.caption}>{name}</Text>
        </Press>
      ))}
    </View>
  );
}

export type MenuType = 'none' | 'emoji' | 'more';

interface AccessoryPanelProps {
  menuType: MenuType;
  onEmojiSelected(glyph: string): void;
  onMenuAction(action: number): void;
}

export function AccessoryPanel({ menuType, onEmojiSelected, onMenuAction }: AccessoryPanelProps) {
  if (menuType === 'none') return null;
  return (
    <View style={styles.panel}>
      {menuType === 'emoji' ? (
        <EmojiGrid onEmojiSelected={onEmojiSelected} />
      ) : (
        <MoreMenu onMenuAction={onMenuAction} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: MENU_HEIGHT, borderTopWidth: StyleSheet.hairlineWidth, borderColor: chatColors.line },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10 },
  more: { flexDirection: 'row' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  glyph: { fontSize: 24, color: 'black' },
  caption: { marginTop: 6, fontSize: 13, color: chatColors.defaultColor },
});
