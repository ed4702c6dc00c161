export { VisitEditInstructionsLoader as VisitEditInstructions } from "./VisitEditInstructionsLoader";
