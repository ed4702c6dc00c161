import {
	type FeatureRoute,
	lazyScreen,
	REDEEM_REFERRAL_CODE_ROUTE,
	REFERRALS_ROUTE,
	REFERRALS_TERMS_OF_USE_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: REFERRALS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Referrals")).Referrals),
		isOnWhite: true,
	},
	{
		name: REDEEM_REFERRAL_CODE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/RedeemReferralCode")).RedeemReferralCode),
		isOnWhite: true,
	},
	{
		name: REFERRALS_TERMS_OF_USE_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ReferralsTermsOfUse")).ReferralsTermsOfUse,
		),
		isOnWhite: true,
	},
];
