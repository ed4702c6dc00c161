export { AssessmentEditLoader as AssessmentEdit } from "./AssessmentEditLoader";
