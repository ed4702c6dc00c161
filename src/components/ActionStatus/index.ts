export { ActionStatus, type ActionStatusProps } from "./ActionStatus";
