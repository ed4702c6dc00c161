import type { RedemptionStatus } from "./redemption";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** Both are set after a code was redeemed. */
		Referrals:
			| { redemptionStatus?: RedemptionStatus; updatedReferredByCode?: string | null }
			| undefined;
	}
}
