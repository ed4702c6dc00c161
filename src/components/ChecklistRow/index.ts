export { ChecklistRow } from "./ChecklistRow";
