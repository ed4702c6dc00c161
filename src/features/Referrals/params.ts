import type { RedemptionStatus } from "./redemption";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** Both come from a code that has just been redeemed. */
		Referrals:
			| { redemptionStatus?: RedemptionStatus; updatedReferredByCode?: string | null }
			| undefined;
	}
}
