export { FailedSubmissionsBannerManager } from "./FailedSubmissionsBannerManager";
