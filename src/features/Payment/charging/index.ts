export { charge, hasOpenCharge, settleEarlier } from "./charge";
export {
	noonOf,
	numberFieldOf,
	type OfflinePaymentDetails,
} from "./offlineDetails";
export type { Charge, EarlierPayment, Outcome } from "./types";
