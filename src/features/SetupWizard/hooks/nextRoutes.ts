import {
	BUSINESS_GOAL_ROUTE,
	COMPANY_SETUP_ROUTE,
	HEARD_ABOUT_US_ROUTE,
	POS_CHOOSE_YOUR_EXPERIENCE_ROUTE,
	POS_HOW_IT_WORKS_ROUTE,
	type RouteName,
	TOP_PRIORITY_ROUTE,
} from "@/navigation/routes";
import type { AccountWithSetupWizardFragment } from "@/providers/SetupWizard";
import { findSavedAnswer, GET_PAID_GOAL, QUESTIONS_AND_ANSWERS_KEYS } from "../utils/questions";

/**
 * The next step after a sign-up with a password, until the wizard has saved a step. Such a sign-up has already asked for
 * the company's name, so it continues with two steps of its own.
 */
export function nextRouteAfterSignUp({
	name,
	setupWizard,
}: Pick<AccountWithSetupWizardFragment, "name" | "setupWizard">): RouteName | undefined {
	if (!name) return undefined;
	return setupWizard?.companySize ? BUSINESS_GOAL_ROUTE : COMPANY_SETUP_ROUTE;
}

/**
 * Where a step's saved answers lead, if not to the next one in its list: owners who want to get paid first are
 * offered the point of sale.
 */
export function nextRouteByAnswers(
	submittedRoute: string | undefined,
	account: AccountWithSetupWizardFragment | null | undefined,
): RouteName | undefined {
	const { OTHER_GOALS_TEXT, POS_OPT_IN } = QUESTIONS_AND_ANSWERS_KEYS;
	if (submittedRoute === TOP_PRIORITY_ROUTE) {
		return findSavedAnswer(account, OTHER_GOALS_TEXT) === GET_PAID_GOAL
			? POS_CHOOSE_YOUR_EXPERIENCE_ROUTE
			: undefined;
	}
	if (submittedRoute === POS_CHOOSE_YOUR_EXPERIENCE_ROUTE) {
		return findSavedAnswer(account, POS_OPT_IN) === "true"
			? POS_HOW_IT_WORKS_ROUTE
			: HEARD_ABOUT_US_ROUTE;
	}
	return undefined;
}
