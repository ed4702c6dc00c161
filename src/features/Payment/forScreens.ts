/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { type ChargeOutcome, hasUnconfirmedCharge, resolveUnconfirmedCharge } from "./charging";
export { collect } from "./charging/collect";
export { fetchBalanceAndPayments } from "./charging/fetchBalanceAndPayments";
export { isSuccessfulPayment } from "./charging/matchPayments";
export { messages as chargingMessages } from "./charging/messages";
export { findPhoneProblem } from "./hooks/findPhoneProblem";
export { useFetchCollectPaymentData } from "./hooks/useGetCollectPaymentData";
export { usePaymentFlow } from "./hooks/usePaymentFlow";
export { useGetTapToPayLabel } from "./hooks/usePaymentMethodOptions";
export { mustAcceptTerms } from "./hooks/useReaderPayment";
export type { CollectPaymentData } from "./types";
export { PhoneNotReady, type PhoneProblem } from "./views/CollectPaymentView/PhoneNotReady";

/** Preloads the screen that takes a card with the phone. */
export const fetchTapToPay = () => import("./views/TapToPayPaymentView");
