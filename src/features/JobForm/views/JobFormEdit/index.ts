export { VisitFormEditLoader as VisitFormEdit } from "./VisitFormEditLoader";
