export { useTaskCompletion } from "./useTaskCompletion";
export { useTaskCreate } from "./useTaskCreate";
export { useTaskEdit } from "./useTaskEdit";
export { type TaskRecord, useFreshTask, useTaskQuery } from "./useTaskQuery";
