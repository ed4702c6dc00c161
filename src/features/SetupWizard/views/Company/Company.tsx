import { useRef } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { COMPANY_ROUTE } from "@/navigation/routes";
import type { FormHandle } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { answers, QUESTIONS_AND_ANSWERS_KEYS } from "../../utils/questions";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { CompanyFormContent, type CompanyValues } from "./CompanyFormContent";

/** The company's name and what it does. */
export function Company() {
	const { formatMessage } = useIntl();
	const steps = useSetupWizardSteps();
	const formRef = useRef<FormHandle<CompanyValues>>(null);
	return (
		<WizardStep<CompanyValues>
			steps={steps}
			formRef={formRef}
			onBeforeSubmit={({ selectedIndustry }) => {
				if (!selectedIndustry) {
					const message = formatMessage(commonMessages.requiredLabel);
					formRef.current?.setError("selectedIndustry", { type: "required", message });
					return false;
				}
				recordEvent(
					trackingEvents.interactedWithSetupWizard(interactions.selectedIndustry, selectedIndustry),
				);
				return true;
			}}
			toInput={({ companyName, selectedIndustry }) => ({
				companyName,
				industry: selectedIndustry,
				questionsAndAnswers: answers([
					QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
					COMPANY_ROUTE,
				]),
			})}
		>
			<CompanyFormContent formRef={formRef} />
		</WizardStep>
	);
}
