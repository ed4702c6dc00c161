export { AssessmentViewLoader } from "./AssessmentViewLoader";
export { RequestViewLoader as RequestView } from "./RequestViewLoader";
