export { VisitTab } from "./VisitTab";
