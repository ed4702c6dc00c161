export { charge, hasOpenCharge, settleEarlier } from "./charge";
export {
	numberFieldOf,
	type OfflinePaymentDetails,
} from "./offlineDetails";
export type { Charge, EarlierPayment, Outcome } from "./types";
