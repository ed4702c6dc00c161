export { HomeScheduleLoader as Schedule } from "./HomeScheduleLoader";
