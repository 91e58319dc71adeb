/*
 * Shows a confirmation dialog with one block for each fit check, comparing the chosen SKU with the
 * designer's. All comparing happens in `fitBlocks`; this component only lays out the picture, the
 * two lines and the verdict it gets for a block. Visibility belongs to the parent, so neither
 * button hides the dialog by itself.
 */
import { Modal } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import type { SoftSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { skuStyles } from '../components/skuStyles';
import { type Bedding, type FitBlock, fitBlocks } from './fitChecks';

/**
 * Extends `Bedding` so that the props object as a whole can serve as the third argument of
 * `fitBlocks`.
 */
interface ReplaceConfirmAlertProps extends Bedding {
  showWindow: boolean;
  softItemDefault?: SoftSku | null;
  selectGoods?: SoftSku | null;
  submit(): void;
  close?(): void;
}

/**
 * Draws a label and its value, the value accented for the chosen SKU only. A block without these
 * texts gets no line.
 */
const line = (texts: FitBlock['chosen'], bullet: ImageSourcePropType, isChosen: boolean) =>
  texts && (
    <View style={skuStyles.row}>
      <Image source={bullet} style={styles.bullet} />
      <Text style={skuStyles.name}>
        {texts[0]} <Text style={isChosen && skuStyles.accent}>{texts[1]}</Text>
      </Text>
    </View>
  );

/** Asks to confirm a replacement, and tells how it differs from the designer's choice. @public */
export function ReplaceConfirmAlert(props: ReplaceConfirmAlertProps) {
  // `close` defaults to doing nothing, as both the dialog and its second button need a function.
  // Missing SKUs become empty objects before the comparison, and each verdict serves as its
  // block's key, so verdicts must differ within one dialog.
  const { showWindow, softItemDefault, selectGoods, submit, close = () => {} } = props;
  return (
    <Modal.Alert
      visible={showWindow}
      close={close}
      windowColor={PreColors.modal_transparent}
      title="确定替换吗？"
      bottom={[
        { title: '确定替换', onPress: submit },
        { title: '我再想想', onPress: close },
      ]}
      contain={
        <View style={styles.blocks}>
          {fitBlocks(softItemDefault ?? {}, selectGoods ?? {}, props).map(
            ({ picture, chosen, other, verdict }) => (
              <View key={verdict}>
                {picture ? <Image source={picture} resizeMode="cover" style={styles.picture} /> : null}
                {line(chosen, DecorateImages.ic_circle, true)}
                {line(other, DecorateImages.ic_circle_un, false)}
                <Text style={skuStyles.note}>{verdict}</Text>
              </View>
            ),
          )}
        </View>
      }
    />
  );
}

const { p12, p16, p30, p240, p400 } = PreDimens;

const styles = StyleSheet.create({
  blocks: { gap: p30, paddingHorizontal: p30 },
  picture: { width: p400, height: p240, alignSelf: 'center' },
  bullet: { width: p16, height: p16, marginRight: p12 },
});
