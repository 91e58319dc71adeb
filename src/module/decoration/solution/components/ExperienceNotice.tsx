/*
 * Shows an alert that submitting or saving isn't possible in experience mode, and offers to stay
 * or to quit. `kind` picks the text and the id of the quit event, while staying reports the same
 * event for both kinds. The caller owns `visible`, so both buttons call `close` themselves.
 */
import { Modal } from 'dovra-design';
import { EventFunc } from '@/services/tracking';

const notices = {
  // The analytics know this event under its misspelt id.
  submit: {
    text: '当前为体验模式，暂不可提交方案，正式选方案时可提交您喜欢的方案签约。',
    quitId: 'action_virtual_solution_sumbmit_quite',
  },
  save: {
    text: '当前为体验模式，暂不可保存草稿，正式选方案时可保存您的草稿。',
    quitId: 'action_virtual_solution_submit_quite',
  },
};

interface ExperienceNoticeProps {
  kind: keyof typeof notices;
  visible: boolean;
  close(): void;
  onQuit(): void;
}

/** Says what the experience mode can't do. */
export function ExperienceNotice({ kind, visible, close, onQuit }: ExperienceNoticeProps) {
  const { text, quitId } = notices[kind];
  const stay = () => {
    close();
    EventFunc({ name: '虚拟选方案-继续体验', id: 'action_virtual_solution_submit_continue' })();
  };
  // The event goes out last, so it isn't sent if `onQuit` throws.
  const quit = () => {
    close();
    onQuit();
    EventFunc({ name: '虚拟选方案-退出体验', id: quitId })();
  };
  return (
    <Modal.Alert
      type="view"
      title="温馨提示"
      visible={visible}
      contain={text}
      close={close}
      bottom={[
        { title: '继续体验', onPress: stay },
        { title: '退出体验', onPress: quit },
      ]}
    />
  );
}
