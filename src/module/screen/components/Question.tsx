import { AlertModal } from '@/component/dialog/AlertModal';

export interface Question {
  text: string;
  /** Each button closes the dialog first. */
  buttons: [title: string, onPress?: () => void][];
}

export const QuestionModal = ({ question, onClose }: { question?: Question; onClose(): void }) =>
  question ? (
    <AlertModal
      visible
      contain={question.text}
      single={question.buttons.length === 1}
      close={onClose}
      bottom={question.buttons.map(([title, onPress]) => ({
        title,
        onPress() {
          onClose();
          onPress?.();
        },
      }))}
    />
  ) : null;
