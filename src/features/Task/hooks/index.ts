export { useTaskCompletion } from "./useTaskCompletion";
export { useTaskCreate } from "./useTaskCreate";
export { useTaskEdit } from "./useTaskEdit";
export { type TaskRecord, useFetchNewestTask, useTaskQuery } from "./useTaskQuery";
