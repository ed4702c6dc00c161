export { AssessmentViewLoader, RequestViewLoader as RequestView } from "./RequestViewLoader";
