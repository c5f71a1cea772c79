import type { TracerState } from './state';

/** Takes the chain's current data and gives the next; false, or anything that counts as it, ends the chain. */
// biome-ignore lint/suspicious/noExplicitAny: each task knows what the one before it gives
export type Task = (data: any, state: TracerState) => unknown;

/** A chain of tasks. The first has done its work when `swim` returns; a task that fails ends the chain. */
export class Pipeline {
  readonly taskList: Task[] = [];

  constructor(tasks: Task | Task[]) {
    this.addTask(tasks);
  }

  addTask(tasks: Task | Task[]) {
    this.taskList.push(...[tasks].flat());
  }

  async swim(data: unknown, state: TracerState) {
    let current = data;
    try {
      for (const task of this.taskList) {
        if (!current) return;
        current = await task(current, state);
      }
    } catch (failure) {
      state.log('task failed', String(failure));
    }
  }
}
