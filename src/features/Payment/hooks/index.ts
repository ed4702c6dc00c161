export { useBriskoLogging } from "./useBriskoLogging";
export { useEarlierPaymentTexts } from "./useEarlierPaymentTexts";
export { useHandleChargeOutcome } from "./useHandleChargeOutcome";
export { type PaymentProcessingState, useProcessingPayment } from "./useProcessingPayment";
export { extractPaymentErrorMessage, useSanitizePaymentErrors } from "./useSanitizePaymentErrors";
