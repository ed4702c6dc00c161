export { ALL_VISITS_STATUS, ORDERED_VISIT_STATUSES, VisitStatusChips } from "./VisitStatusChips";
