/*
 * Lets the owner type a community's name in a dialog and passes it on once it isn't blank. The
 * text lives here until it is confirmed. The dialog doesn't hide itself: the parent takes it away
 * after onConfirm or onCancel.
 */
import { Toast } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { TwoButtonModal } from '@/component/dialog/TwoButtonModal';
import { placeholderColor } from './fieldStyles';

interface CommunityNameDialogProps {
  /** What the owner searched for without result. */
  initialName: string;
  /**
   * Gets the name trimmed and never empty.
   */
  onConfirm: (name: string) => void;
  /**
   * Called by the left button and also when the system asks the modal to close.
   */
  onCancel: () => void;
}

/** Asks for the name of a community that the service doesn't know. */
export function CommunityNameDialog({ initialName, onConfirm, onCancel }: CommunityNameDialogProps) {
  // initialName counts only on mounting. HousePick mounts the dialog anew for each opening, so it
  // starts with the current search text.
  const [text, setText] = useState(initialName);
  const name = text.trim();
  // Serves both the button, with the state, and the keyboard, with the text of its event. " 云栖 "
  // is passed on as "云栖"; blank text brings a toast and leaves the dialog open.
  const confirm = (typed: string) => {
    if (typed.trim()) onConfirm(typed.trim());
    else Toast.info('请输入小区名称');
  };
  return (
    <TwoButtonModal
      visible
      modalTitle="请输入您的小区名称"
      leftButtonText="取消"
      leftButtonTextColor={PreColors.Brown.brown_1}
      leftButtonBgColor={PreColors.Grey.grey_17}
      leftButtonClick={onCancel}
      rightButtonText="确定"
      rightButtonBgColor={name ? PreColors.Orange.orange_4 : PreColors.Orange.orange_19}
      rightButtonClick={() => confirm(text)}
      onRequestClose={onCancel}
      contentView={() => (
        <TextInput
          aria-label="小区名称"
          autoFocus
          value={text}
          maxLength={20}
          placeholder="小区名称"
          placeholderTextColor={placeholderColor}
          onChangeText={setText}
          onSubmitEditing={({ nativeEvent }) => confirm(nativeEvent.text)}
          style={styles.input}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    height: PreDimens.p80,
    marginHorizontal: PreDimens.p40,
    paddingVertical: 0,
    paddingHorizontal: PreDimens.p20,
    borderRadius: PreDimens.p8,
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack4,
    backgroundColor: PreColors.Grey.grey_16,
  },
});
