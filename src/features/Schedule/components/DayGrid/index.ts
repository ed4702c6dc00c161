export { CurrentTimeIndicator } from "./CurrentTimeIndicator";
export { HoursColumn } from "./HoursColumn";
export { HoursScroll } from "./HoursScroll";
export { getSlotStart, NO_SLOT, type PressedSlot } from "./pressedSlot";
export { useDayViewGrid } from "./useDayViewGrid";
export { useGridPage } from "./useGridPage";
export { type IsInView, useScrollSync } from "./useScrollSync";
