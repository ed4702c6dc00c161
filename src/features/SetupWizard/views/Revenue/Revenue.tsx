import { useIntl } from "react-intl";
import { REVENUE_ROUTE } from "@/navigation/routes";
import { recordEvent } from "@/utils/analytics";
import { ChipQuestion } from "../../components/ChipQuestion";
import { StepHeading } from "../../components/StepHeading";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { companyRevenueArray } from "../../utils/options";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { messages } from "./messages";

interface RevenueValues {
	businessRevenue?: string;
}

/** What the company earns in a year. */
export function Revenue() {
	const wizard = useSetupWizardSteps();
	return (
		<WizardStep<RevenueValues>
			name="Revenue"
			wizard={wizard}
			onBeforeSubmit={({ businessRevenue }) => {
				recordEvent(
					trackingEvents.interactedWithSetupWizard(interactions.selectedRevenue, businessRevenue),
				);
				return true;
			}}
			toInput={({ businessRevenue }) => ({
				questionsAndAnswers: toQuestionsAndAnswers(
					[QUESTIONS_AND_ANSWERS_KEYS.BUSINESS_REVENUE, businessRevenue],
					[QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE, REVENUE_ROUTE],
				),
			})}
		>
			<RevenueFormContent />
		</WizardStep>
	);
}

function RevenueFormContent() {
	const { formatMessage } = useIntl();
	return (
		<>
			<StepHeading
				heading={formatMessage(messages.headingText)}
				texts={[formatMessage(messages.subheadingText)]}
			/>
			<ChipQuestion
				name="businessRevenue"
				question={formatMessage(messages.companyRevenuePlaceholder)}
				options={companyRevenueArray}
			/>
		</>
	);
}
