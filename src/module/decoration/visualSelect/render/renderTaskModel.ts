import { sameId } from '@/services';
import { createModel } from '@/shell';
import { addSharedModel } from '../../store';
import type { RenderTask } from '../types';

type Tasks = readonly RenderTask[];

const initialState: Tasks = [];

const replaces = (task: RenderTask, old: RenderTask) =>
  sameId(task.request.roomId, old.request.roomId) && (task.owner === old.owner || !old.owner.isOpen);

/** Each page's newest render of a room. All visits share it, since a picture may arrive after its visit has ended. */
export const renderTaskModel = createModel({
  state: initialState,
  reducers: {
    set: (tasks: Tasks, task: RenderTask): Tasks => [...tasks.filter((old) => !replaces(task, old)), task],
    replace: (_: Tasks, tasks: Tasks): Tasks => tasks,
  },
});

declare module '../../store' {
  interface Models {
    renderTaskModel: typeof renderTaskModel;
  }
}
addSharedModel({ renderTaskModel });
