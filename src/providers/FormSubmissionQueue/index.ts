export { FormSubmissionQueueProvider } from "./FormSubmissionQueueProvider";
