export { ActionStatus } from "./ActionStatus";
export { failureMark, successMark } from "./marks";
