export { ArrivalWindowPreview } from "./components/VisitArrivalWindow";
export { VisitEditScheduleLoader as VisitEditSchedule } from "./VisitEditScheduleLoader";
