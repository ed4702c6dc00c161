export { type BriskoLogger, useBriskoLogging } from "./useBriskoLogging";
export { refetchWorkObject, useProcessingPayment } from "./useProcessingPayment";
export { extractPaymentErrorMessage, useSanitizePaymentErrors } from "./useSanitizePaymentErrors";
