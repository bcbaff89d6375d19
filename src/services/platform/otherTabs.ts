/** Runs the task unless another tab of the app is busy with one of the same name. A phone has no tabs. */
export const runInOneTab = (_name: string, task: () => Promise<void>): Promise<void> => task();
