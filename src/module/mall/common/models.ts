/** The reducer that merges fields into a model's state. */
export const mergeInto =
  <State>() =>
  (state: State, changes: Partial<State>): State => ({ ...state, ...changes });
