/** The decoration home reads its state right after writing it. Other pages are a `ChangingPage`. */
interface MergingPage<State> {
  mergeState(values: Partial<State>): void;
  forceUpdate(): void;
}

/** Changes the state at once, so that whatever follows finds it changed, and draws the page. */
export function updateState<State>(page: MergingPage<State>, values: Partial<State>): void {
  page.mergeState(values);
  page.forceUpdate();
}
