export { VisitListViewLoader as VisitListView } from "./VisitListViewLoader";
