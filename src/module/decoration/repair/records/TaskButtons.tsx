import { PreDimens, PreTouchLayout } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import type { RepairRecord } from '../MaintainService';
import { actionLabels, repairStateOf, type TaskAction } from './repairStates';

/** An action without a handler gets no button. */
export type TaskHandlers = Partial<Record<TaskAction, (record: RepairRecord) => void>>;

export function TaskButtons({ record, handlers }: { record: RepairRecord; handlers: TaskHandlers }) {
  const { actions, buttonColor } = repairStateOf(record);
  const offered = actions.filter((action) => handlers[action]);
  if (!offered.length) return null;
  return (
    <View style={styles.row}>
      {offered.map((action) => (
        <PreTouchLayout
          key={action}
          onPress={() => handlers[action]?.(record)}
          style={[styles.button, { borderColor: buttonColor }]}
        >
          <Text style={[styles.label, { color: buttonColor }]}>{actionLabels[action]}</Text>
        </PreTouchLayout>
      ))}
    </View>
  );
}

interface CancelQuestionProps {
  /** The question is open while there is one. */
  record?: RepairRecord;
  onClose(): void;
  onConfirm(record: RepairRecord): void;
}

export const CancelQuestion = ({ record, onClose, onConfirm }: CancelQuestionProps) => (
  <PopUpWindow
    showWindow={record !== undefined}
    title="您确认要取消此极速报修申请吗?"
    leftText="算了"
    leftClick={onClose}
    rightText="确认"
    rightClick={() => {
      onClose();
      if (record) onConfirm(record);
    }}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: PreDimens.p20, marginLeft: 'auto' },
  button: {
    width: PreDimens.p160,
    height: PreDimens.p56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: PreDimens.p6,
  },
  label: { fontSize: PreDimens.p26 },
});
