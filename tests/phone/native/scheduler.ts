/**
 * Puts a task's callback into later's queue and, as long as a run returns a further function,
 * queues that one in the same task. Cancelling empties the task, so a run that is already queued
 * finds no function and stops.
 */
interface Task {
  callback: unknown;
}

/** Runs React's work piece by piece, as the phone does. */
export const createScheduler = (later: (run: () => void) => void) => ({
  unstable_scheduleCallback: (_priority: number, callback: unknown) => {
    const task: Task = { callback };
    const work = () => {
      if (typeof task.callback !== 'function') return;
      task.callback = task.callback(false);
      if (task.callback) later(work);
    };
    later(work);
    return task;
  },
  unstable_cancelCallback: (task: Task) => {
    task.callback = null;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => undefined,
  unstable_now: () => performance.now(),
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
});
