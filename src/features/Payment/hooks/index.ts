export { useBriskoLogging } from "./useBriskoLogging";
export { useEarlierTexts } from "./useEarlierTexts";
export {
	type PaymentProcessingState,
	showChanges,
	useProcessingPayment,
} from "./useProcessingPayment";
export { extractPaymentErrorMessage, useSanitizePaymentErrors } from "./useSanitizePaymentErrors";
