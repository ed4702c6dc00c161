import { useIntl } from "react-intl";
import { TOP_PRIORITY_ROUTE } from "@/navigation/routes";
import { FormSubmitErrorType } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { experimentalGetPaidOption } from "../../utils/options";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { messages } from "./messages";
import { TopPriorityFormContent } from "./TopPriorityFormContent";

export interface GoalValues {
	topPriority?: string;
}

/** What matters most to the business. */
export function TopPriority() {
	const { formatMessage } = useIntl();
	const wizard = useSetupWizardSteps();
	return (
		<WizardStep<GoalValues>
			name="TopPriority"
			wizard={wizard}
			onBeforeSubmit={({ topPriority }) => {
				if (!topPriority) {
					wizard.handleFormSubmitError({
						errorType: FormSubmitErrorType.UserError,
						userErrors: { topPriority: formatMessage(messages.validationError) },
					});
					return false;
				}
				recordEvent(
					trackingEvents.interactedWithSetupWizard(interactions.selectedTopPriority, topPriority),
				);
				return true;
			}}
			toInput={({ topPriority }) => {
				// The service doesn't know this goal yet, so it is saved as the text of another one.
				const isGetPaidGoal = topPriority === experimentalGetPaidOption.value;
				return {
					questionsAndAnswers: toQuestionsAndAnswers(
						[QUESTIONS_AND_ANSWERS_KEYS.BUSINESS_GOALS, isGetPaidGoal ? "Other" : topPriority],
						[QUESTIONS_AND_ANSWERS_KEYS.OTHER_GOALS_TEXT, isGetPaidGoal ? topPriority : ""],
						[QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE, TOP_PRIORITY_ROUTE],
					),
				};
			}}
		>
			<TopPriorityFormContent onSelect={wizard.clearErrors} />
		</WizardStep>
	);
}
