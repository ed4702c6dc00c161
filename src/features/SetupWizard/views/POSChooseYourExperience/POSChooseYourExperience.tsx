/*
 * Asks which of two experiences the user wants and saves the choice as a question and answer pair,
 * along with this step's route. The form content changes `briskoExperience`, and `toInput` reads
 * it when the step is saved.
 */
import { useIntl } from "react-intl";
import { POS_CHOOSE_YOUR_EXPERIENCE_ROUTE } from "@/navigation/routes";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { CARD_TYPE } from "./experiences";
import { messages } from "./messages";
import { POSChooseYourExperienceFormContent } from "./POSChooseYourExperienceFormContent";

interface ExperienceValues {
	/**
	 * Must match the name of the `FormField` in the form content.
	 */
	briskoExperience: CARD_TYPE;
}

/** Shown as almost finished, whatever the user chooses. */
const almostFinishedProgress = { current: 9, total: 10 };
/**
 * One card is selected from the start, so the step can be saved without touching either.
 */
const initialValues: ExperienceValues = { briskoExperience: CARD_TYPE.tapToPay };

/** Owners who want to get paid first can choose an app that does only that. */
export function POSChooseYourExperience() {
	const { formatMessage } = useIntl();
	const wizard = useSetupWizardSteps();
	// The choice is sent as text: "true" for `tapToPay`, "false" for `quoteAndSchedule`. Unlike
	// the last step, this input has no `completed`.
	return (
		<WizardStep<ExperienceValues>
			name="POSChooseYourExperience"
			wizard={wizard}
			progress={almostFinishedProgress}
			initialValues={initialValues}
			saveButtonLabel={formatMessage(messages.nextButtonLabel)}
			toInput={({ briskoExperience }) => ({
				questionsAndAnswers: toQuestionsAndAnswers(
					[QUESTIONS_AND_ANSWERS_KEYS.POS_OPT_IN, String(briskoExperience === CARD_TYPE.tapToPay)],
					[
						QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
						POS_CHOOSE_YOUR_EXPERIENCE_ROUTE,
					],
				),
			})}
		>
			<POSChooseYourExperienceFormContent />
		</WizardStep>
	);
}
