import {
	type AccountWithSetupWizardFragment,
	LAST_SUBMITTED_ROUTE_MOBILE,
} from "@/providers/SetupWizard";

/** The questions as the service stores them. */
export const QUESTIONS_AND_ANSWERS_KEYS = {
	BUSINESS_GOALS: "business_goals",
	OTHER_GOALS_TEXT: "other_goals_text",
	BUSINESS_REVENUE: "business_revenue",
	LAST_SUBMITTED_ROUTE_MOBILE,
	YEARS_IN_BUSINESS: "years_in_business",
	POS_OPT_IN: "pos_opt_in",
} as const;

/** The goal that leads to the point of sale, as the service stores it. */
export const GET_PAID_GOAL = "Getting paid effortlessly";

type QuestionKey = (typeof QUESTIONS_AND_ANSWERS_KEYS)[keyof typeof QUESTIONS_AND_ANSWERS_KEYS];

/** The answers in the service's format, in which an unanswered question has an empty text. */
export const toQuestionsAndAnswers = (
	...pairs: [question: QuestionKey, answer: string | undefined][]
) => pairs.map(([question, answer = ""]) => ({ question, answer }));

export const findSavedAnswer = (
	account: AccountWithSetupWizardFragment | null | undefined,
	questionKey: QuestionKey,
): string | undefined =>
	account?.setupWizard?.questionsAndAnswers.find(({ question }) => question === questionKey)
		?.answer;
