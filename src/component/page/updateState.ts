/** What operations need to change the state of a page; every `BasePage` has it. */
export interface ChangingPage<State> {
  mergeState(values: Partial<State>): void;
  forceUpdate(): void;
}

/** Changes the state at once, so that whatever follows finds it changed, and draws the page. */
export function updateState<State>(page: ChangingPage<State>, values: Partial<State>): void {
  page.mergeState(values);
  page.forceUpdate();
}
