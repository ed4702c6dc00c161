export { VisitCreateLoader as VisitCreate } from "./VisitCreateLoader";
