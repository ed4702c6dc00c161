export { VisitViewLoader as VisitView } from "./VisitViewLoader";
