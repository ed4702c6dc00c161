import { useIntl } from "react-intl";
import { getBannerErrors } from "@/components/Form";
import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { messages } from "./messages";
import type { BusinessGoalValues } from "./useBusinessGoalSubmit";

interface Options {
	setFormSubmitErrors: (errors: FormBannerErrors | undefined) => void;
}

/** Shows in the form's banner that no goal was selected, or why it wasn't saved. */
export function useBusinessGoalFormErrors({ setFormSubmitErrors }: Options) {
	const { formatMessage } = useIntl();

	const handleError = (error: FormSubmitError) =>
		setFormSubmitErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)));

	async function handleBeforeSubmit({ businessGoal }: Partial<BusinessGoalValues>) {
		if (businessGoal) {
			setFormSubmitErrors(undefined);
			return true;
		}
		handleError({
			errorType: FormSubmitErrorType.UserError,
			userErrors: { businessGoal: formatMessage(messages.businessGoalError) },
		});
		return false;
	}

	return { handleBeforeSubmit, handleError };
}
