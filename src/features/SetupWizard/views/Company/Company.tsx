import { useRef } from "react";
import { COMPANY_ROUTE } from "@/navigation/routes";
import type { FormHandle } from "@/tessaline";
import { useIndustryValidation } from "../../components/IndustryField";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { CompanyFormContent, type CompanyValues } from "./CompanyFormContent";

/** The company's name and what it does. */
export function Company() {
	const wizard = useSetupWizardSteps();
	const formRef = useRef<FormHandle<CompanyValues>>(null);
	const validateIndustry = useIndustryValidation(formRef);
	return (
		<WizardStep<CompanyValues>
			name="Company"
			wizard={wizard}
			formRef={formRef}
			onBeforeSubmit={validateIndustry}
			toInput={({ companyName, selectedIndustry }) => ({
				companyName,
				industry: selectedIndustry,
				questionsAndAnswers: toQuestionsAndAnswers([
					QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
					COMPANY_ROUTE,
				]),
			})}
		>
			<CompanyFormContent formRef={formRef} />
		</WizardStep>
	);
}
