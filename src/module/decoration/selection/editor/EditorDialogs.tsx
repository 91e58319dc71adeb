import { Modal } from 'dovra-design';
import { AlertView } from '@/component/dialog/AlertView';
import { BottomButtonsAlert } from '@/component/dialog/BottomButtonsAlert';
import { EventFunc } from '@/services/tracking';
import type { SelectionEditor } from './useSelectionEditor';

export function EditorDialogs({ editor }: { editor: SelectionEditor }) {
  const { dialog, question, bedFit, closeDialog } = editor;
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
      <Modal.Alert
        type="view"
        visible={dialog === 'experience'}
        title="温馨提示"
        contain="当前为体验模式，暂不可保存草稿，正式选方案时可保存您的草稿。"
        close={closeDialog}
        bottom={[
          button(
            '继续体验',
            EventFunc({ name: '虚拟选方案-继续体验', id: 'action_virtual_solution_submit_continue' }),
          ),
          button('退出体验', () => {
            editor.quitExperience();
            EventFunc({ name: '虚拟选方案-退出体验', id: 'action_virtual_solution_submit_quite' })();
          }),
        ]}
      />
    </>
  );
}
