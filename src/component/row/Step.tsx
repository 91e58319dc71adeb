/*
 * Draws the stages of an order in a row over one thin line, each as a picture or a dot with its
 * name beneath. Each stage's flags are turned into one of three looks, and that look supplies both
 * the mark and the colour of the name. The component keeps no state, so a new array is shown at
 * once.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { OrderStage } from '../common/utils/AppUtils';
import { ResImages } from '../res';

/**
 * The id is not needed here, because the name serves as the key; names must therefore differ
 * within one array.
 */
type Stage = Omit<OrderStage, 'id'>;

interface StepProps {
  stepArr?: readonly Stage[];
}

/**
 * A null picture makes the row draw the plain dot instead.
 */
const marks = {
  cancelled: { picture: ResImages.icon_schedule, color: PreColors.gray_three },
  reached: { picture: ResImages.step_active, color: PreColors.tvOrange5 },
  open: { picture: null, color: PreColors.gray_six },
};

/**
 * Cancellation is tested first, so a stage with both isActive and isCancel set gets the cancelled
 * look, not the reached one.
 */
const markOf = ({ isActive, isCancel }: Stage) => {
  if (isCancel) return marks.cancelled;
  return isActive ? marks.reached : marks.open;
};

/** The stages of an order as marks on a dark band. */
export const Step = ({ stepArr = [] }: StepProps) => (
  <View style={styles.band}>
    <View style={styles.line} />
    {stepArr.map((stage) => {
      const { picture, color } = markOf(stage);
      return (
        <View key={stage.name} style={PreStyles.center_horizontal}>
          {picture ? <Image source={picture} style={styles.picture} /> : <View style={styles.dot} />}
          <Text style={[styles.name, { color }]}>{stage.name}</Text>
        </View>
      );
    })}
  </View>
);

/**
 * The line is positioned absolutely and rendered before the stages, so it takes no part in their
 * spacing and the marks lie over it.
 */
const styles = StyleSheet.create({
  band: {
    ...PreStyles.space_between,
    paddingHorizontal: PreDimens.p60,
    paddingTop: PreDimens.p30,
    paddingBottom: PreDimens.p36,
    backgroundColor: PreColors.bgBlackDark,
  },
  line: {
    position: 'absolute',
    top: PreDimens.p48,
    left: PreDimens.p80,
    width: PreDimens.fill_width - PreDimens.p160,
    height: 1,
    backgroundColor: PreColors.gray_six,
  },
  picture: { width: PreDimens.p40, height: PreDimens.p40 },
  dot: {
    width: PreDimens.p20,
    height: PreDimens.p20,
    marginTop: PreDimens.p10,
    marginBottom: PreDimens.p8,
    borderRadius: PreDimens.p10,
    backgroundColor: PreColors.gray_four,
  },
  name: { ...PreStyles.tvH4, marginTop: PreDimens.p12 },
});
