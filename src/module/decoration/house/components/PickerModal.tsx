import { useState } from 'react';
import { WheelPicker } from '@/component/wheel/WheelPicker';

interface PickerModalProps {
  isShow?: boolean;
  /** The labels of each column. */
  pickData: string[][];
  pickerConfirm: (labels: string[], indexes: number[]) => void;
  pickerCancel: () => void;
}

const usualLayout = ['2室', '1厅', '1厨', '1卫', '1阳台'];

/** Picks the layout of a house; it opens on the last choice. */
export function PickerModal({ isShow = false, pickData, pickerConfirm, pickerCancel }: PickerModalProps) {
  const [held, setHeld] = useState(usualLayout);
  return (
    <WheelPicker
      visible={isShow}
      columns={pickData}
      initialLabels={held}
      onConfirm={(labels, indexes) => {
        pickerConfirm(labels, indexes);
        setHeld(labels);
      }}
      onCancel={pickerCancel}
    />
  );
}
