export { type BriskoLogger, useBriskoLogging } from "./useBriskoLogging";
export {
	type PaymentProcessingState,
	refetchWorkObject,
	useProcessingPayment,
} from "./useProcessingPayment";
export { extractPaymentErrorMessage, useSanitizePaymentErrors } from "./useSanitizePaymentErrors";
