import { useIntl } from "react-intl";
import { BUSINESS_ROUTE } from "@/navigation/routes";
import { recordEvent } from "@/utils/analytics";
import { ChipQuestion } from "../../components/ChipQuestion";
import { StepHeading } from "../../components/StepHeading";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { companyAgeArray, companySizeArray } from "../../utils/options";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { messages } from "./messages";

interface BusinessValues {
	sizeOfCompany?: string;
	ageOfCompany?: string;
}

/** How large the company is, and how old. */
export function Business() {
	const wizard = useSetupWizardSteps();
	return (
		<WizardStep<BusinessValues>
			name="Business"
			wizard={wizard}
			onBeforeSubmit={({ sizeOfCompany, ageOfCompany }) => {
				const { interactedWithSetupWizard } = trackingEvents;
				recordEvent(interactedWithSetupWizard(interactions.selectedBusinessSize, sizeOfCompany));
				recordEvent(interactedWithSetupWizard(interactions.selectedBusinessAge, ageOfCompany));
				return true;
			}}
			toInput={({ sizeOfCompany, ageOfCompany }) => ({
				companySize: sizeOfCompany,
				questionsAndAnswers: toQuestionsAndAnswers(
					[QUESTIONS_AND_ANSWERS_KEYS.YEARS_IN_BUSINESS, ageOfCompany],
					[QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE, BUSINESS_ROUTE],
				),
			})}
		>
			<BusinessFormContent />
		</WizardStep>
	);
}

function BusinessFormContent() {
	const { formatMessage } = useIntl();
	return (
		<>
			<StepHeading
				heading={formatMessage(messages.headingText)}
				texts={[formatMessage(messages.subheadingText)]}
			/>
			<ChipQuestion
				name="sizeOfCompany"
				question={formatMessage(messages.companySizePlaceholder)}
				options={companySizeArray}
			/>
			<ChipQuestion
				name="ageOfCompany"
				question={formatMessage(messages.companyAgePlaceholder)}
				options={companyAgeArray}
			/>
		</>
	);
}
