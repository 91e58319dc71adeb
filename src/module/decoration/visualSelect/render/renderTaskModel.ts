import { createModel } from '@/shell';
import { addSharedModel } from '../../store';
import type { RenderTask } from '../types';

type Tasks = ReadonlyMap<string, RenderTask>;

const initialState: Tasks = new Map();

/** The newest render of each room. All visits share it, since a picture may arrive after its visit has ended. */
export const renderTaskModel = createModel({
  state: initialState,
  reducers: {
    set: (tasks: Tasks, task: RenderTask): Tasks => new Map(tasks).set(String(task.request.roomId), task),
    replace: (_: Tasks, tasks: Tasks): Tasks => tasks,
  },
});

declare module '../../store' {
  interface Models {
    renderTaskModel: typeof renderTaskModel;
  }
}
addSharedModel({ renderTaskModel });
