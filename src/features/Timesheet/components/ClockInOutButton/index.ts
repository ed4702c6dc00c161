export { ClockInOutButton } from "./ClockInOutButton";
export { useConfirmClockOut } from "./useConfirmClockOut";
