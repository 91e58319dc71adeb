import { Modal } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { type ComponentProps, useState } from 'react';
import type { LeavingNavigation } from '@/component/leavePage';
import { useBackPressed } from '@/component/useBackPressed';
import { useBackSwiped } from '@/component/useBackSwiped';
import { useLeave } from '../sku/components/useLeave';

interface EditorOptions {
  isChanged: boolean;
  /** Otherwise Android's back key leaves at once; the title's arrow and the iPhone's swipe always ask. */
  backKeyAsks?: boolean;
}

/** The way out of a page that edits a custom product: going back asks first when there is something to lose. */
export function useEditor(
  navigation: LeavingNavigation & Pick<Navigation, 'setParams'>,
  options: EditorOptions,
) {
  const { scope, leave, back } = useLeave(navigation);
  const [isAsking, setIsAsking] = useState(false);
  const askToLeave = () => (options.isChanged ? setIsAsking(true) : back());
  useBackPressed(navigation, options.backKeyAsks ? askToLeave : back);
  useBackSwiped(askToLeave);
  const close = () => setIsAsking(false);
  const button = (title: string, action?: () => void) => ({
    title,
    onPress() {
      close();
      action?.();
    },
  });
  return { scope, leave, back, askToLeave, isAsking, close, button };
}

export type Editor = ReturnType<typeof useEditor>;

interface SavePromptProps extends ComponentProps<typeof Modal.Alert> {
  editor: Editor;
  onSave(): void;
}

export const SavePrompt = ({ editor, onSave, ...alert }: SavePromptProps) => (
  <Modal.Alert
    visible={editor.isAsking}
    close={editor.close}
    maskClosable
    contain="是否保存刚刚所做的修改？"
    bottom={[editor.button('保存', onSave), editor.button('不保存', editor.back)]}
    {...alert}
  />
);
