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
const loadViews = () => import("./views");

type ViewName = Exclude<keyof Awaited<ReturnType<typeof loadViews>>, "default">;

const stepRoute = (name: RouteName, viewName: ViewName): FeatureRoute => ({
	name,
	screen: lazyScreen(async () => (await loadViews())[viewName]),
	options: { gestureEnabled: false },
	isOnWhite: true,
});

export const routes: FeatureRoute[] = [
	stepRoute(SETUP_WIZARD_ROUTE, "SetupWizardRoute"),
	stepRoute(AUTH0_COMPANY_SETUP_ROUTE, "Profile"),
	stepRoute(COMPANY_ROUTE, "Company"),
	stepRoute(BUSINESS_ROUTE, "Business"),
	stepRoute(REVENUE_ROUTE, "Revenue"),
	stepRoute(TOP_PRIORITY_ROUTE, "TopPriority"),
	stepRoute(HEARD_ABOUT_US_ROUTE, "HeardAboutUs"),
	stepRoute(POS_SETUP_PROFILE_ROUTE, "POSProfile"),
	stepRoute(POS_CHOOSE_YOUR_EXPERIENCE_ROUTE, "POSChooseYourExperience"),
	stepRoute(POS_HOW_IT_WORKS_ROUTE, "POSHowItWorks"),
	stepRoute(POS_WELCOME_ROUTE, "POSWelcome"),
];
