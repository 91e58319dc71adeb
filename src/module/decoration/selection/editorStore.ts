import '../decorate/models';
import type { DecorateState } from '../decorate/models/decorateState';
import { store, useStore } from '../store';

export const editorModel = store.dispatch.decorateModel;

export const editorState = (): DecorateState => store.getState().decorateModel;

export const useEditor = <Value>(read: (state: DecorateState) => Value): Value =>
  useStore((root) => read(root.decorateModel));
