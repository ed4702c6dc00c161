export { useFailedSubmissionsBanner } from "./useFailedSubmissionsBanner";
