export { charge } from "./charge";
export {
	numberFieldOf,
	type OfflinePaymentDetails,
} from "./offlineDetails";
export type { Charge, Outcome } from "./types";
