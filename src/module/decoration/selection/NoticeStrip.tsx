import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorateImages } from '../res/DecorateImages';
import { DecorateTextStyles as Texts } from './DecorateTextStyles';

/** Every second part is emphasised. */
export type NoticeText = string[];

export const NoticeStrip = ({ text }: { text?: NoticeText }) =>
  text && (
    <View role="alert" style={styles.strip}>
      <Image source={DecorateImages.decorate_notice} style={styles.icon} />
      <Text style={[Texts.txtColorOrange1Size12, styles.text]}>
        {text.map((part, index) =>
          index % 2 ? (
            <Text key={part} style={Texts.txtColorOrange1Size12Bold}>
              {part}
            </Text>
          ) : (
            part
          ),
        )}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p16,
    gap: PreDimens.p12,
    backgroundColor: PreColors.Orange.orange_12,
  },
  icon: { width: PreDimens.p28, height: PreDimens.p28, marginTop: PreDimens.p4 },
  text: { flex: 1, lineHeight: PreDimens.p36 },
});
