import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { TwoButtonModal } from '@/component/dialog/TwoButtonModal';

interface LeaveDrawDialogProps {
  visible: boolean;
  howMany: number;
  onStay(): void;
  onLeave(): void;
}

export const LeaveDrawDialog = ({ visible, howMany, onStay, onLeave }: LeaveDrawDialogProps) => (
  <TwoButtonModal
    visible={visible}
    modalTitle="确认退出吗？"
    contentView={() => <Text style={styles.text}>{`您还有${howMany}次抽奖机会未使用哦`}</Text>}
    leftButtonText="继续抽奖"
    leftButtonClick={onStay}
    rightButtonText="去意已决"
    rightButtonBgColor={PreColors.Orange.orange_11}
    rightButtonTextColor={PreColors.warmGrey}
    rightButtonClick={onLeave}
    onOutClose={onStay}
    onRequestClose={onStay}
  />
);

const styles = StyleSheet.create({
  text: {
    paddingVertical: PreDimens.p30,
    fontSize: PreDimens.p30,
    textAlign: 'center',
    color: PreColors.tvBlack4,
  },
});
