import type { ReactNode } from 'react';
import { CommentInputBar } from './CommentInputBar';

/** A page that has a comment bar: it opens the bar through `refs.input` and remembers that in `isFocus`. */
export interface CommentedPage {
  refs: { input?: CommentInputBar };
  setState(state: { isFocus: boolean }): void;
}

/** @public */
export const ModuleMediator = {
  renderCommentInput(
    page: CommentedPage,
    placeholder: string,
    onInputCallBack: (text: string) => void,
  ): ReactNode {
    return (
      <CommentInputBar
        ref={(bar) => {
          page.refs.input = bar ?? undefined;
        }}
        customPlaceholder={placeholder}
        onInputCallBack={onInputCallBack}
        onKeyboardDidHide={() => {
          if (!page.refs.input) return;
          page.setState({ isFocus: false });
          page.refs.input.blur();
        }}
      />
    );
  },
};
