import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { ChatEntry } from '@/services/chat/ChatEntry';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { looks } from './demandLooks';

const goToIM = () => ChatEntry.push('提交设计需求');

/** Opens the customer-service chat. */
export function ContactLink({ text }: { text: string }) {
  return (
    <DebouncedTouchable onPress={goToIM} style={[looks.row, looks.centered, styles.link]}>
      <Text style={[looks.note, looks.amber]}>{text}</Text>
      <Image source={SubmitDesignImages.rightIcon} style={styles.arrow} />
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  link: { height: PreDimens.p88 },
  arrow: { width: PreDimens.p12, height: PreDimens.p20, marginLeft: PreDimens.p10 },
});
