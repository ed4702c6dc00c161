export { BriskoPaymentsTopBanner } from "./BriskoPaymentsTopBanner";
export {
	IDENTITY_VERIFICATION_GLOBAL_MESSAGE_ID,
	SECURE_DOCUMENT_REQUEST_GLOBAL_MESSAGE_ID,
} from "./messageIds";
export { useBPayGlobalMessagesQuery } from "./useBPayGlobalMessagesQuery";
