export { ClockInOutButton } from "./ClockInOutButton";
