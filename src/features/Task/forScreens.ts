/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { taskSaving } from "./hooks/useTaskCreate";
export { getInitialScheduleValues } from "./utils/taskSchedule";
export { buildTaskCreateInput, createInitialTask } from "./views/TaskCreate/newTask";
