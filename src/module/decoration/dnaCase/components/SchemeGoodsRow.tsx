import { PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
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
import { withKeys } from '@/component/list/withKeys';
import * as DnaCaseImages from '../DnaCaseImages';
import * as DnaModuleImages from '../DnaModuleImages';

interface SchemeGoodsRowProps {
  /** A row without it has no picture; with an empty address it has a grey one. */
  picture?: string;
  title?: string;
  isTitleBold?: boolean;
  mark?: ImageSourcePropType | false | null;
  titleRight?: string;
  lines?: ReactNode[];
  /** Follows the first line, which is cut to leave it room. */
  amount?: string;
  numberOfLines?: number;
  badge?: ImageSourcePropType;
  right?: ReactNode;
  onPress?(): void;
  onPicture?(): void;
  /** Set on a row that is ticked on and off. */
  isChecked?: boolean;
  style?: StyleProp<ViewStyle>;
}

const badges: Partial<Record<number, ImageSourcePropType>> = {
  1: DnaModuleImages.furniture_customization,
  2: DnaModuleImages.furniture_gift,
};

export const furnitureBadge = (furnitureType?: number) => badges[furnitureType ?? 0];

/** The count of a row's options, with an arrow. */
export const OptionCount = ({ count }: { count: number }) => (
  <View style={PreStyles.rowCenter}>
    <Text style={styles.line}>{count}种</Text>
    <Image source={DnaModuleImages.arrow_right} style={styles.arrow} />
  </View>
);

export const CheckMark = ({ isChecked }: { isChecked?: boolean }) => (
  <Image
    source={isChecked ? DnaModuleImages.check_selected : DnaModuleImages.uncheck_selected}
    style={styles.check}
  />
);

/** The one layout behind the wizard's rows of furniture, upgrades and add-on packages. */
export function SchemeGoodsRow(props: SchemeGoodsRowProps) {
  const { picture, title, mark, titleRight, badge, right, onPress, onPicture } = props;
  const hasPicture = 'picture' in props;
  const image = <PreImage uri={picture} defaultImage={DnaCaseImages.default_img} style={styles.picture} />;
  return (
    <View style={[styles.row, props.style]}>
      {hasPicture && onPicture ? (
        <PreTouchLayout aria-label="查看大图" onPress={onPicture} style={styles.pictureArea}>
          {image}
        </PreTouchLayout>
      ) : null}
      <PreTouchLayout
        disabled={!onPress}
        onPress={onPress}
        aria-pressed={props.isChecked}
        underlayColor={PreColors.transparent}
        style={styles.main}
      >
        <View style={styles.content}>
          {hasPicture && !onPicture ? <View style={styles.pictureArea}>{image}</View> : null}
          <View style={styles.texts}>
            <View style={PreStyles.rowCenter}>
              <Text numberOfLines={1} style={[styles.title, props.isTitleBold && styles.bold]}>
                {title}
              </Text>
              {mark ? <Image source={mark} style={styles.mark} /> : null}
              {titleRight ? <Text style={styles.titleRight}>{titleRight}</Text> : null}
            </View>
            {withKeys(props.lines).map(({ item, index, key }) => (
              <View key={key} style={PreStyles.rowCenter}>
                <Text numberOfLines={props.numberOfLines ?? 1} style={styles.line}>
                  {item}
                </Text>
                {index === 0 && props.amount ? <Text style={styles.amount}>{props.amount}</Text> : null}
              </View>
            ))}
          </View>
          {right || badge ? (
            <View style={styles.right}>
              {right}
              {badge ? <Image source={badge} style={styles.mark} /> : null}
            </View>
          ) : null}
        </View>
      </PreTouchLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...PreStyles.rowCenter, borderBottomWidth: PreDimens.PIXEL, borderBottomColor: PreColors.line },
  main: { flex: 1 },
  content: { ...PreStyles.rowCenter, minHeight: PreDimens.p162, paddingVertical: PreDimens.p20 },
  pictureArea: { marginRight: PreDimens.p24 },
  picture: {
    width: PreDimens.p120,
    height: PreDimens.p120,
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.gray_five,
  },
  texts: { flex: 1, gap: PreDimens.p8 },
  title: { flexShrink: 1, fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  bold: { fontWeight: 'bold' },
  mark: { width: PreDimens.p100, height: PreDimens.p32, marginLeft: PreDimens.p12 },
  titleRight: { ...PreStyles.tvBlack28, marginLeft: 'auto', paddingLeft: PreDimens.p12, fontWeight: 'bold' },
  line: { flexShrink: 1, fontSize: PreDimens.p24, color: PreColors.warmGrey },
  amount: {
    marginLeft: PreDimens.p8,
    fontSize: PreDimens.p24,
    fontWeight: 'bold',
    color: PreColors.tvOrange,
  },
  right: { alignItems: 'flex-end', gap: PreDimens.p12, marginLeft: PreDimens.p12 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24, marginLeft: PreDimens.p6 },
  check: { width: PreDimens.p56, height: PreDimens.p56, marginLeft: PreDimens.p16 },
});
