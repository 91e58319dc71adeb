import '../decorate/models';
import { useMemo } from 'react';
import type { DecorateState } from '../decorate/models/decorateState';
import { type Dispatch, useStore, useVisitStore, type VisitStore } from '../store';

/** The draft that an editor's pages edit. They keep to it, whatever a link opens over them. */
export interface EditorStore {
  readonly state: DecorateState;
  readonly model: Dispatch['decorateModel'];
}

export const editorOf = ({ getState, dispatch }: VisitStore): EditorStore => ({
  get state() {
    return getState().decorateModel;
  },
  model: dispatch.decorateModel,
});

export function useEditorStore(): EditorStore {
  const visit = useVisitStore();
  return useMemo(() => editorOf(visit), [visit]);
}

export const useEditor = <Value>(read: (state: DecorateState) => Value): Value =>
  useStore((root) => read(root.decorateModel));
