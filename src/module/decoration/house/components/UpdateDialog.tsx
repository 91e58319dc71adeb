import { AlertModal } from 'dovra-design';
import type { UpdateCheck } from '../HomeBuildingService';

interface UpdateDialogProps {
  visible: boolean;
  check?: UpdateCheck;
  onClose: () => void;
  /** The house stays as it is, and the owner has read why. */
  onLeave: () => void;
  onConfirm: () => void;
}

/**
 * Tells the owner that a house can't be changed any more, or asks whether the change should be made at the cost of
 * the current design.
 */
export function UpdateDialog({ visible, check, onClose, onLeave, onConfirm }: UpdateDialogProps) {
  const buttons: Record<number, { title: string; onPress: () => void }[]> = {
    0: [{ title: '我知道了', onPress: onLeave }],
    2: [
      { title: '再想想', onPress: onClose },
      { title: '确定', onPress: onConfirm },
    ],
  };
  return (
    <AlertModal
      visible={visible}
      title="提示"
      contain={check?.resultMessage ?? ''}
      bottom={buttons[check?.checkResultType ?? 1] ?? []}
      close={onClose}
    />
  );
}
