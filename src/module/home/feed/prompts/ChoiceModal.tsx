import { AlertModal } from 'dovra-design';
import { type ReactNode, useState } from 'react';

interface ChoiceModalProps {
  showTitle?: boolean;
  titleText?: string;
  leftText: string;
  rightText: string;
  leftCallback?: () => void;
  rightCallback?: () => void;
  children?: ReactNode;
}

/** Shows once and asks for one of two choices. */
export function ChoiceModal({
  showTitle,
  titleText,
  leftText,
  rightText,
  leftCallback,
  rightCallback,
  children,
}: ChoiceModalProps) {
  const [hasShow, setHasShow] = useState(true);
  const answer = (callback?: () => void) => () => {
    callback?.();
    setHasShow(false);
  };
  return (
    <AlertModal
      visible={hasShow}
      title={showTitle ? titleText : undefined}
      contain={children}
      bottom={[
        { title: leftText, onPress: answer(leftCallback) },
        { title: rightText, onPress: answer(rightCallback) },
      ]}
    />
  );
}
