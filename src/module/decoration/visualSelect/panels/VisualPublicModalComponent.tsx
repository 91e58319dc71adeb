import { useVisual, visual } from '../model/visualSelectModel';
import { PromptBox } from './PromptBox';

/** Closes before a button's action runs, so the action may open the next prompt. */
export function VisualPublicModalComponent() {
  const { visible, actions, ...texts } = useVisual((state) => state.publicModalInfo);
  if (!visible) return null;
  const closing = actions.map((button) => ({
    ...button,
    action() {
      visual.close('publicModalInfo');
      button.action?.();
    },
  }));
  return <PromptBox {...texts} actions={closing} />;
}
