import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';
import { Title } from '@/component/title';

interface SaveTitleProps {
  title?: string;
  onBack(): void;
  onSave(): void;
  isSaveDisabled?: boolean;
  look?: 'button' | 'text';
}

export const SaveTitle = ({
  title = '',
  onBack,
  onSave,
  isSaveDisabled,
  look = 'button',
}: SaveTitleProps) => (
  <Title
    title={title}
    onLeftClick={onBack}
    isRightShow
    rightShowType={look}
    rightText="保存"
    rightButtonStyle={[styles.button, isSaveDisabled && styles.disabled]}
    rightButtonTextStyle={styles.label}
    rightDisabled={isSaveDisabled}
    onRightClick={() => onSave()}
  />
);

const { p20, p26, p28, p56, p110 } = PreDimens;

const styles = StyleSheet.create({
  button: {
    width: p110,
    height: p56,
    marginRight: p20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: p28,
    backgroundColor: PreColors.Orange.orange_2,
  },
  disabled: { backgroundColor: PreColors.Grey.grey_13 },
  label: { fontSize: p26, color: PreColors.white },
});
