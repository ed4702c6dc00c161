export type { AddedAttachment, AttachmentsAnswer, FormAttachment, FormValues } from "./answers";
export { compareAnswers } from "./compareAnswers";
export {
	FormSubmissionQueueProvider,
	useFormSubmissionQueue,
} from "./FormSubmissionQueueProvider";
export {
	getPhotos,
	withPhotoKeys,
	withRemovedPhotos,
	withStoredPhotos,
} from "./photos";
export { recordJobFormSubmissionFailed, recordSubmission } from "./recordings";
export { refusalReasons, toFormError } from "./refusals";
export { AnswersChanged, sendForm } from "./sendForm";
export {
	buildSubmissionItems,
	createCustomFormPayloadTransformer,
	type SubmissionItem,
} from "./submissionItems";
export type {
	ChangedAnswer,
	FormAttempt,
	QueuedSubmission,
	SavedSubmission,
	SubmissionOutcome,
	SubmissionRequest,
	VisitOfForm,
} from "./types";
