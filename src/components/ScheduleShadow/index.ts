export { ScheduleShadow } from "./ScheduleShadow";
