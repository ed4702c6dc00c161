export { AssessmentDetails } from "./AssessmentDetails";
