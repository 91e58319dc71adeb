/*
 * Draws a floor plan with its titles and text lines over the sheet that contains it, between a
 * back and a confirm button. It holds no state: the parent renders it while there is something to
 * confirm and supplies all texts. The icon button and the test for the shared house type are
 * exported for the other pickers as well.
 */
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import * as HouseImages from '../HouseImages';
import type { Id } from '../HouseInfo';

/** Flats without a recorded floor plan share one house type. */
export const isOtherType = (house: { houseTypeId: Id }): boolean => String(house.houseTypeId) === '0';

/**
 * Each of the `lines` is its own React key, so the lines of one plan must differ. Only an
 * undefined `imgUrl` brings the substitute picture.
 */
export interface FloorPlanProps {
  title: string;
  /**
   * An empty text leaves the second title out, just as undefined does.
   */
  subTitle?: string;
  /** Its address; without one the view says that there is no floor plan. */
  imgUrl?: string;
  /** Under the picture. */
  lines?: string[];
  /**
   * Neither handler hides the view by itself; the parent has to stop rendering it.
   */
  onBack: () => void;
  onConfirm: () => void;
}

/** One floor plan over the whole sheet, for the owner to confirm. */
export const FloorPlan = ({ title, subTitle, imgUrl, lines = [], onBack, onConfirm }: FloorPlanProps) => (
  <View style={[StyleSheet.absoluteFill, styles.view]}>
    <View style={styles.bar}>
      <Mark label="返回" source={HouseImages.icon_left_arrow} onPress={onBack} />
      <View style={styles.titles}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {subTitle ? (
          <Text numberOfLines={1} style={styles.subTitle}>
            {subTitle}
          </Text>
        ) : null}
      </View>
      <Mark label="确定" source={HouseImages.icon_right_submit} onPress={onConfirm} />
    </View>
    {imgUrl === undefined ? (
      <Picture
        aria-label="暂无户型图"
        source={HouseImages.none_apartment}
        resizeMode="contain"
        style={styles.plan}
      />
    ) : (
      <Picture
        source={{ uri: imgUrl }}
        placeholder={HouseImages.default_img}
        resizeMode="contain"
        style={styles.plan}
      />
    )}
    {lines.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

interface MarkProps {
  /**
   * Read out by screen readers, as the button shows a picture without text.
   */
  label: string;
  source: ImageSourcePropType;
  onPress: () => void;
}

/**
 * The padding belongs to the pressable part, so the touch area is larger than the picture.
 */
export const Mark = ({ label, source, onPress }: MarkProps) => (
  <Press aria-label={label} onPress={onPress} style={styles.mark}>
    <Image source={source} style={styles.markPicture} />
  </Press>
);

/**
 * The white background matters because the view lies over a list that stays rendered beneath it.
 * The titles take the width between two marks of equal size and so stay centred; the picture takes
 * the height that bar and lines leave.
 */
const styles = StyleSheet.create({
  view: { paddingBottom: PreDimens.p40, backgroundColor: PreColors.white },
  bar: { flexDirection: 'row', alignItems: 'center', height: PreDimens.p110 },
  mark: { padding: PreDimens.p30 },
  markPicture: { width: PreDimens.p44, height: PreDimens.p44 },
  titles: { flex: 1, alignItems: 'center' },
  title: { fontSize: PreDimens.p32, fontWeight: '600', color: PreColors.tvBlack4 },
  subTitle: { marginTop: PreDimens.p6, fontSize: PreDimens.p24, color: PreColors.warmGrey },
  plan: { flex: 1, margin: PreDimens.p30 },
  line: {
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p44,
    color: PreColors.tvBlack4,
    textAlign: 'center',
  },
});
