import { useState } from 'react';
import { KeyboardSheet } from './KeyboardSheet';

interface StageCheckModalProps {
  visible: boolean;
  isPass: boolean;
  handleClose(): void;
  handleSubmit(opinion: string): void;
}

/** Asks for the owner's opinion on a stage; the counterpart of `AcceptanceBar`. @public */
export function StageCheckModal({ visible, isPass, handleClose, handleSubmit }: StageCheckModalProps) {
  const [checkContent, setCheckContent] = useState('');
  return (
    <KeyboardSheet
      visible={visible}
      title={`阶段验收${isPass ? '' : '不'}通过`}
      input={{
        value: checkContent,
        onChangeText: setCheckContent,
        maxLength: 500,
        placeholder: '请填写验收意见，我们将进行整改',
      }}
      onClose={handleClose}
      onSubmit={() => handleSubmit(checkContent)}
    />
  );
}
