import { useState } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import type { FormBannerErrors } from "@/tessaline";
import { SignUpForm } from "../../components/SignUpForm";
import { BusinessGoalsFormContent } from "./BusinessGoalsFormContent";
import { messages } from "./messages";
import { useBusinessGoalFormErrors } from "./useBusinessGoalFormErrors";
import { type BusinessGoalValues, useBusinessGoalSubmit } from "./useBusinessGoalSubmit";

const ignoreBackButton = () => undefined;

/** The last step of the older sign-up: what matters most to the business. */
export function BusinessGoal() {
	const { formatMessage } = useIntl();
	const [formSubmitErrors, setFormSubmitErrors] = useState<FormBannerErrors>();
	const { onFormSubmit, onFormSubmitSuccess } = useBusinessGoalSubmit();
	const { handleBeforeSubmit, handleError } = useBusinessGoalFormErrors({ setFormSubmitErrors });
	useHardwareBackButton(ignoreBackButton);
	return (
		<SignUpForm step={2}>
			<Form<BusinessGoalValues, Awaited<ReturnType<typeof onFormSubmit>>>
				bannerErrors={formSubmitErrors}
				saveButtonLabel={formatMessage(messages.finishButtonLabel)}
				onBeforeSubmit={handleBeforeSubmit}
				onSubmit={onFormSubmit}
				onSubmitSuccess={onFormSubmitSuccess}
				onSubmitError={handleError}
			>
				<BusinessGoalsFormContent />
			</Form>
		</SignUpForm>
	);
}
