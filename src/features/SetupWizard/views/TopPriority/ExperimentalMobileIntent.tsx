import { useState } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { TOP_PRIORITY_ROUTE } from "@/navigation/routes";
import { recordEvent } from "@/utils/analytics";
import { GoalCards } from "../../components/GoalCards";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { experimentalMobileIntentTopPriorityArray } from "../../utils/options";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { shuffle } from "../../utils/shuffle";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { GoalsHeading } from "./GoalsHeading";
import type { GoalValues } from "./TopPriority";

/** What the owner mainly wants the app for. */
export function ExperimentalMobileIntent() {
	const wizard = useSetupWizardSteps();
	return (
		<WizardStep<GoalValues>
			name="ExperimentalMobileIntent"
			wizard={wizard}
			onBeforeSubmit={({ topPriority }) => {
				recordEvent(
					trackingEvents.interactedWithSetupWizard(interactions.selectedTopPriority, topPriority),
				);
				return true;
			}}
			toInput={({ topPriority }) => ({
				questionsAndAnswers: toQuestionsAndAnswers(
					[QUESTIONS_AND_ANSWERS_KEYS.BUSINESS_GOALS, "Other"],
					[QUESTIONS_AND_ANSWERS_KEYS.OTHER_GOALS_TEXT, topPriority],
					[QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE, TOP_PRIORITY_ROUTE],
				),
			})}
		>
			<ExperimentalMobileIntentFormContent />
		</WizardStep>
	);
}

function ExperimentalMobileIntentFormContent() {
	const { formatMessage } = useIntl();
	const [goals] = useState(() => shuffle(experimentalMobileIntentTopPriorityArray));
	return (
		<>
			<GoalsHeading />
			<GoalCards
				goals={goals}
				validations={{ required: formatMessage(commonMessages.requiredLabel) }}
			/>
		</>
	);
}
