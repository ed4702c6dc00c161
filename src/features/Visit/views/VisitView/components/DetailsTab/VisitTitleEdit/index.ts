export { VisitTitleEdit } from "./VisitTitleEdit";
