export { DateSummary, VisitSummary } from "./DateSummary";
