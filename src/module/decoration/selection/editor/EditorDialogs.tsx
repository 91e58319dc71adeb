/*
 * Draws the dialogs that the editor hook asks for. The hook's single `dialog` value picks the
 * visible one, so two can't be up together, and the buttons lead back to actions kept in the hook.
 */
import { AlertView } from '@/component/dialog/AlertView';
import { BottomButtonsAlert } from '@/component/dialog/BottomButtonsAlert';
import { ExperienceNotice } from '../../solution/components/ExperienceNotice';
import type { SelectionEditor } from './useSelectionEditor';

export function EditorDialogs({ editor }: { editor: SelectionEditor }) {
  const { dialog, question, bedFit, closeDialog } = editor;
  // Closes first, so that a dialog opened by the action isn't shut again. Without an action, as
  // for 再想想, the button just closes.
  const button = (title?: string, action?: () => void) => ({
    title,
    onPress() {
      closeDialog();
      action?.();
    },
  });
  return (
    <>
      <BottomButtonsAlert
        visible={dialog === 'question'}
        title="操作提示"
        contain={question?.desc}
        close={closeDialog}
        bottom={[
          button(question?.leftText, question?.leftAction),
          button(question?.rightText, question?.rightAction),
        ]}
      />
      {dialog === 'bedWarning' && (
        <AlertView
          title="温馨提示"
          contain={`${bedFit.spaceNameArr.join(',')} 床垫尺寸与床不匹配，请更换后重新提交`}
          bottom={[button('我知道了')]}
        />
      )}
      <ExperienceNotice
        kind="save"
        visible={dialog === 'experience'}
        close={closeDialog}
        onQuit={editor.quitExperience}
      />
    </>
  );
}
