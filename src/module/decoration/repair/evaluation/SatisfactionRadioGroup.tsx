import { PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Stars } from '@/component/rating/Stars';
import { AfterSalesImages } from '@/component/res';

/** The levels 1 to 5. */
export const radioSatisList = [
  {
    state: '非常不满意',
    selected_img: AfterSalesImages.satis_very_not,
    img: AfterSalesImages.satis_very_not_disable,
  },
  { state: '不满意', selected_img: AfterSalesImages.satis_not, img: AfterSalesImages.satis_not_disable },
  { state: '基本满意', selected_img: AfterSalesImages.satis_base, img: AfterSalesImages.satis_base_disbale },
  { state: '比较满意', selected_img: AfterSalesImages.satis_good, img: AfterSalesImages.satis_good_disable },
  {
    state: '非常满意',
    selected_img: AfterSalesImages.satis_very_good,
    img: AfterSalesImages.satis_very_good_disbale,
  },
];

export const SatisfactionRadioGroup = ({
  value,
  onSelected,
}: {
  value: number;
  onSelected(level: number): void;
}) => (
  <View role="radiogroup" style={PreStyles.row}>
    {radioSatisList.map(({ state, selected_img, img }, index) => {
      const isSelected = index + 1 === value;
      return (
        <PreTouchLayout
          key={state}
          role="radio"
          aria-label={state}
          aria-checked={isSelected}
          underlayColor={PreColors.transparent}
          onPress={() => onSelected(index + 1)}
          style={styles.level}
        >
          <View style={styles.content}>
            <Text style={[styles.name, isSelected && styles.selectedName]}>{state}</Text>
            <Image source={isSelected ? selected_img : img} style={styles.face} />
            {isSelected && <Stars value={value} count={value} size={PreDimens.p24} gap={PreDimens.p2} />}
          </View>
        </PreTouchLayout>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  level: { flex: 1, height: PreDimens.p170 },
  content: { alignItems: 'center', gap: PreDimens.p12 },
  name: { fontSize: PreDimens.p24, color: PreColors.tvGary2 },
  selectedName: { color: PreColors.tvBlack },
  face: { width: PreDimens.p80, height: PreDimens.p80 },
});
