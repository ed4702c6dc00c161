export { CurrentTimeIndicator } from "./CurrentTimeIndicator";
export { HoursColumn } from "./HoursColumn";
export { HoursScroll } from "./HoursScroll";
export { getSlotStart, type PressedSlot, useDayViewGrid, useGridPage } from "./useDayViewGrid";
export { type IsInView, useScrollSync } from "./useScrollSync";
