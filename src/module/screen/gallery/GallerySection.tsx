import { Colors, Icon, type IconName } from 'dovra-design';
import { PreDimens, PreTouchView } from 'pre_box';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { looks } from '../components/looks';

interface GallerySectionProps {
  title: string;
  iconName?: IconName;
  action?(): void;
  /** The link shows only its arrow. */
  noActionText?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const normalWeight: TextStyle = { fontWeight: 'normal' };

export const GallerySection = ({
  title,
  iconName,
  action,
  noActionText,
  titleStyle,
  contentStyle,
  children,
}: GallerySectionProps) => (
  <View style={styles.section}>
    <View style={[styles.header, looks.spread, looks.underlined]}>
      <View style={looks.inline}>
        {iconName ? <Icon name={iconName} size={PreDimens.p36} color={Colors.Orange} /> : null}
        <Text role="heading" style={[looks.name, styles.title, titleStyle]}>
          {title}
        </Text>
      </View>
      {action ? (
        <PreTouchView aria-label={`${title}，查看更多`} onPress={action} style={[looks.inline, styles.link]}>
          {noActionText ? null : <Text style={looks.note}>查看更多</Text>}
          <Icon name="enter" size={noActionText ? PreDimens.p32 : PreDimens.p22} color={Colors.LightDark} />
        </PreTouchView>
      ) : null}
    </View>
    {children ? <View style={[styles.content, contentStyle]}>{children}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  section: { backgroundColor: Colors.White },
  header: { height: PreDimens.p120, marginHorizontal: PreDimens.p28 },
  title: { fontSize: PreDimens.p32 },
  link: { alignSelf: 'stretch', justifyContent: 'flex-end', minWidth: PreDimens.p200 },
  content: { paddingVertical: PreDimens.p40, paddingHorizontal: PreDimens.p28 },
});
