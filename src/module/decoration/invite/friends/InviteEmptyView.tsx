import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { OrangeButton } from '@/component/button/OrangeButton';
import { InviteImages } from '../InviteImages';

interface InviteEmptyViewProps {
  text: string[];
  /** Offers the invite button. */
  goInviteFriends?(): void;
}

export const InviteEmptyView = ({ text, goInviteFriends }: InviteEmptyViewProps) => (
  <View style={styles.view}>
    <Image source={InviteImages.empty_box} style={styles.picture} />
    {text.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
    {goInviteFriends && <OrangeButton text="邀请好友" onPress={goInviteFriends} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingTop: PreDimens.p180 },
  picture: { width: PreDimens.p280, height: PreDimens.p280, marginBottom: PreDimens.p24 },
  line: { fontSize: PreDimens.p28, lineHeight: PreDimens.p48, color: PreColors.warmGrey },
  button: { width: PreDimens.p360, height: PreDimens.p88, marginTop: PreDimens.p56 },
});
