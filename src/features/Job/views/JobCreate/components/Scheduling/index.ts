export { ScheduleDetailsSection } from "./ScheduleDetailsSection";
export type { ConsumerFinancing } from "./types";
