export { ApproveLater } from "./ApproveLater";
export { PaymentAmountOverlay } from "./PaymentAmountOverlay";
export { PaymentOverlay } from "./PaymentOverlay";
export { DisableMask } from "./statuses";
export { useOfflinePaymentMethods } from "./useOfflinePaymentMethods";
export { usePaymentMethodCreate } from "./usePaymentMethodCreate";
export { PAYMENT_OVERLAY_QUERY } from "./usePaymentOverlayQuery";
