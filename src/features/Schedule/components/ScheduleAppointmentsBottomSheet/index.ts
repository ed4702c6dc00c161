export { ScheduleAppointmentsBottomSheet } from "./ScheduleAppointmentsBottomSheet";
export type { SchedulingBottomSheetHandle, SchedulingBottomSheetParams } from "./types";
export { planningRights } from "./useSchedulingBottomSheetOptions";
