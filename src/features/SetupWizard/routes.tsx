import {
	AUTH0_COMPANY_SETUP_ROUTE,
	BUSINESS_ROUTE,
	COMPANY_ROUTE,
	type FeatureRoute,
	HEARD_ABOUT_US_ROUTE,
	lazyScreen,
	POS_CHOOSE_YOUR_EXPERIENCE_ROUTE,
	POS_HOW_IT_WORKS_ROUTE,
	POS_SETUP_PROFILE_ROUTE,
	POS_WELCOME_ROUTE,
	REVENUE_ROUTE,
	type RouteName,
	SETUP_WIZARD_ROUTE,
	TOP_PRIORITY_ROUTE,
} from "@/navigation/routes";

/** All steps load together, so that the next one shows as soon as an answer is saved. */
const load = () => import("./views");

type View = Exclude<keyof Awaited<ReturnType<typeof load>>, "default">;

const step = (name: RouteName, view: View): FeatureRoute => ({
	name,
	screen: lazyScreen(async () => (await load())[view]),
	options: { gestureEnabled: false },
	isOnWhite: true,
});

export const routes: FeatureRoute[] = [
	step(SETUP_WIZARD_ROUTE, "SetupWizardRoute"),
	step(AUTH0_COMPANY_SETUP_ROUTE, "Profile"),
	step(COMPANY_ROUTE, "Company"),
	step(BUSINESS_ROUTE, "Business"),
	step(REVENUE_ROUTE, "Revenue"),
	step(TOP_PRIORITY_ROUTE, "TopPriority"),
	step(HEARD_ABOUT_US_ROUTE, "HeardAboutUs"),
	step(POS_SETUP_PROFILE_ROUTE, "POSProfile"),
	step(POS_CHOOSE_YOUR_EXPERIENCE_ROUTE, "POSChooseYourExperience"),
	step(POS_HOW_IT_WORKS_ROUTE, "POSHowItWorks"),
	step(POS_WELCOME_ROUTE, "POSWelcome"),
];
