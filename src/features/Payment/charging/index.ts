export { charge, hasUnconfirmedCharge, resolveUnconfirmedCharge } from "./charge";
export {
	getNumberField,
	type OfflinePaymentDetails,
} from "./offlineDetails";
export type { Charge, ChargeOutcome, EarlierPayment } from "./types";
