import {
	type FeatureRoute,
	lazyScreen,
	POS_ONBOARDING_ROUTE,
	POS_SIGN_UP_ROUTE,
} from "@/navigation/routes";
import { sellingRoutes } from "./POS/sellingRoutes";
import { tabRoutes } from "./POS/tabRoutes";
import {
	centralizedLogoHeaderOptions,
	detachedCentralizedLogoHeaderOptions,
} from "./POS/utils/headerOptions";

const importSignedOutViews = () => import("./POS/signedOutViews");

export const routes: FeatureRoute[] = [
	{
		name: POS_ONBOARDING_ROUTE,
		screen: lazyScreen(async () => (await importSignedOutViews()).POSOnboardingView),
		options: detachedCentralizedLogoHeaderOptions,
		isOnWhite: true,
	},
	{
		name: POS_SIGN_UP_ROUTE,
		screen: lazyScreen(async () => (await importSignedOutViews()).POSSignUpView),
		options: centralizedLogoHeaderOptions,
		isOnWhite: true,
	},
	...sellingRoutes,
	...tabRoutes,
];
