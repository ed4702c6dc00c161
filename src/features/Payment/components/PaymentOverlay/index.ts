export { ApproveLater } from "./ApproveLater";
export { DisableMask } from "./DisableMask";
export { PaymentAmountOverlay } from "./PaymentAmountOverlay";
export { PaymentOverlay } from "./PaymentOverlay";
export { useOfflinePaymentMethods } from "./useOfflinePaymentMethods";
export { usePaymentMethodCreate } from "./usePaymentMethodCreate";
export { PAYMENT_OVERLAY_QUERY } from "./usePaymentOverlayQuery";
