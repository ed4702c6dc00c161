import {
	AUTH0_COMPANY_SETUP_ROUTE,
	BUSINESS_ROUTE,
	COMPANY_ROUTE,
	HEARD_ABOUT_US_ROUTE,
	POS_HOW_IT_WORKS_ROUTE,
	POS_SETUP_PROFILE_ROUTE,
	REVENUE_ROUTE,
	type RouteName,
	TOP_PRIORITY_ROUTE,
} from "@/navigation/routes";

export type StepList = readonly { route: RouteName }[];

/** The wizard's steps in order. The service stores their names, so they must not change. */
export const defaultSignupFormSteps: StepList = [
	{ route: AUTH0_COMPANY_SETUP_ROUTE },
	{ route: COMPANY_ROUTE },
	{ route: BUSINESS_ROUTE },
	{ route: REVENUE_ROUTE },
	{ route: TOP_PRIORITY_ROUTE },
	{ route: HEARD_ABOUT_US_ROUTE },
];

/** Leaves out the top priority, which is asked after the benefits. */
export const mobileSignupGoalsSteps: StepList = defaultSignupFormSteps.filter(
	({ route }) => route !== TOP_PRIORITY_ROUTE,
);

export const posSignupFormSteps: StepList = [
	{ route: POS_SETUP_PROFILE_ROUTE },
	{ route: POS_HOW_IT_WORKS_ROUTE },
];

const allSteps: StepList = [...defaultSignupFormSteps, ...posSignupFormSteps];

/** -1 for no step, and for one that only another release of the app has. */
const positionInAllSteps = (routeName: string | undefined): number =>
	allSteps.findIndex(({ route }) => route === routeName);

/**
 * The step that an unfinished wizard opens on: the first one after the last saved step, even if the list has changed
 * since. If there is none, only the wizard's completion is missing, and its last step opens again.
 */
export function findRouteToResume(
	steps: StepList,
	lastSubmittedRoute: string | undefined,
): RouteName {
	const lastSavedPosition = positionInAllSteps(lastSubmittedRoute);
	const nextStep = steps.find(({ route }) => positionInAllSteps(route) > lastSavedPosition);
	const stepToOpen = nextStep ?? steps.at(-1);
	return stepToOpen?.route ?? AUTH0_COMPANY_SETUP_ROUTE;
}
