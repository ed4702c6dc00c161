export { ScheduleDetailsSection } from "./ScheduleDetailsSection";
export type { SchedulingProps } from "./Scheduling";
export type { ConsumerFinancing } from "./types";
