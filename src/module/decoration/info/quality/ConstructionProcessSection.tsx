/*
 * Shows the building process as a title picture followed by a column of step pictures, all from
 * static files.
 */
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, View } from 'react-native';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { StaticImage } from './parts';
import { Section } from './SectionCard';

/**
 * The order here is the order on the page. Each entry completes a file name, as `eight_new` gives
 * `progress_step_eight_new.png`, and is also the key, so none may come twice.
 */
const steps = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight_new'];

export const ConstructionProcessSection = () => (
  <Section>
    <View style={styles.steps}>
      <Image source={DecorationHomeImages.process_title} style={styles.title} />
      {steps.map((step) => (
        <StaticImage
          key={step}
          name={`progress_step_${step}.png`}
          height={step === 'four' ? PreDimens.p536 : PreDimens.p568}
          placeholder={DecorationHomeImages.default_image}
        />
      ))}
    </View>
  </Section>
);

const styles = StyleSheet.create({
  steps: { paddingBottom: PreDimens.p60, backgroundColor: 'white' },
  title: { width: PreDimens.fill_width, height: PreDimens.p150 },
});
