import { TextInput } from 'react-native';

/** Scrolls the list around the field that has the focus, if it hides any of it. */
export function showFocusedField(): void {
  // A host component knows its place in the tree, and that of a `ScrollView` has the methods of its `ref`.
  const field = TextInput.State.currentlyFocusedInput() as unknown as Element | null;
  for (let view = field?.parentElement; field && view; view = view.parentElement) {
    if (typeof view.scrollTo !== 'function' || view.scrollHeight <= view.clientHeight) continue;
    const [inner, outer] = [field.getBoundingClientRect(), view.getBoundingClientRect()];
    const hidden = Math.min(inner.bottom - outer.bottom, inner.top - outer.top);
    if (hidden > 0) view.scrollTo({ y: view.scrollTop + hidden, animated: true } as ScrollToOptions);
    return;
  }
}
