/** Makes reducers that each replace one field: `const set = setters<State>()`, then `setName: set('name')`. */
export const setters =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, value: State[Field]): State => ({ ...state, [field]: value });
