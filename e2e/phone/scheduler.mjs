const { performance, setTimeout } = globalThis;

const begin = (task) =>
  setTimeout(() => {
    const rest = task.work?.();
    if (rest) begin(Object.assign(task, { work: rest }));
  });

/** Does React's work task by task, and lets answers and timers in between. */
export const scheduler = {
  unstable_scheduleCallback: (_priority, work) => {
    const task = { work };
    begin(task);
    return task;
  },
  unstable_cancelCallback: (task) => (task.work = undefined),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: () => performance.now(),
};
