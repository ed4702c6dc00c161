export { CurrentTimeIndicator } from "./CurrentTimeIndicator";
export { ScheduleColumn } from "./ScheduleColumn";
export { aboveHours, ScheduleDayGrid } from "./ScheduleDayGrid";
export { SelectedTimeSlotOpacity } from "./SelectedTimeSlotOpacity";
export { TimeOfDaySideBar } from "./TimeOfDaySideBar";
export { type PressedSlot, slotInstant, useDayViewGrid, useGridPage } from "./useDayViewGrid";
export { type IsInView, useScrollSync } from "./useScrollSync";
