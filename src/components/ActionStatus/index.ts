export { ActionStatus, type ActionStatusProps } from "./ActionStatus";
export { failureMark, successMark } from "./marks";
