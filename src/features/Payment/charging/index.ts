export { charge } from "./charge";
export { getNumberField, type OfflinePaymentDetails } from "./offlineDetails";
export type { Charge, ChargeOutcome, EarlierPayment } from "./types";
export { hasUnconfirmedCharge, resolveUnconfirmedCharge } from "./unconfirmedCharges";
