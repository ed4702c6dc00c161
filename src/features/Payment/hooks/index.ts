export { useBriskoLogging } from "./useBriskoLogging";
export { useEarlierTexts } from "./useEarlierTexts";
export { type PaymentProcessingState, useProcessingPayment } from "./useProcessingPayment";
export { extractPaymentErrorMessage, useSanitizePaymentErrors } from "./useSanitizePaymentErrors";
export { useShowChanges } from "./useShowChanges";
