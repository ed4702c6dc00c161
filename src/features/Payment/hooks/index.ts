export { type BriskoLogger, useBriskoLogging } from "./useBriskoLogging";
export {
	type PaymentProcessingState,
	showChanges,
	useProcessingPayment,
} from "./useProcessingPayment";
export { extractPaymentErrorMessage, useSanitizePaymentErrors } from "./useSanitizePaymentErrors";
