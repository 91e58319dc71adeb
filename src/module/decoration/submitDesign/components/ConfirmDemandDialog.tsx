import { AlertModal } from 'dovra-design';
import { trackDemand } from '../demandTracking';

const texts = {
  wholeHouse: {
    title: '确定当前选择？',
    contain: '已选择了全屋效果，确定后将尽快为你设计方案',
    cancel: '重新选择',
  },
  rooms: {
    title: '确定完成配置？',
    contain: '已对各房间进行了配置，确定后将尽快为你设计专属方案',
    cancel: '继续配置',
  },
};

interface ConfirmDemandDialogProps {
  kind: keyof typeof texts;
  visible: boolean;
  onClose(): void;
  onConfirm(): void;
}

export function ConfirmDemandDialog({ kind, visible, onClose, onConfirm }: ConfirmDemandDialogProps) {
  const { cancel, ...words } = texts[kind];
  const press = (sel_value: string, act?: () => void) => () => {
    onClose();
    act?.();
    trackDemand.confirmDialog({ sel_value });
  };
  return (
    <AlertModal
      {...words}
      visible={visible}
      close={onClose}
      bottom={[
        { title: cancel, onPress: press('取消') },
        { title: '确定', onPress: press('确定', onConfirm) },
      ]}
    />
  );
}
