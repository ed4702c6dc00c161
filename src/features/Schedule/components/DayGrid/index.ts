export { CurrentTimeIndicator } from "./CurrentTimeIndicator";
export { HoursColumn } from "./HoursColumn";
export { HoursScroll } from "./HoursScroll";
export { type PressedSlot, slotInstant, useDayViewGrid, useGridPage } from "./useDayViewGrid";
export { type IsInView, useScrollSync } from "./useScrollSync";
