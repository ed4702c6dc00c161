export { AssessmentFormSelect } from "./AssessmentFormSelect";
