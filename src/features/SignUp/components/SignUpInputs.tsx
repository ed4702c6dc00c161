import { useIntl } from "react-intl";
import {
	CompanyNameInput,
	NewPasswordInput,
	PersonNameInput,
	useRiskTracking,
} from "@/components/AccountInputs";
import { commonMessages } from "@/intl";
import type { RequestErrors } from "@/modules/Authentication/requests";
import { InputEmail } from "@/tessaline";
import { messages } from "../messages";

export const NameField = () => <PersonNameInput name="yourName" testID="SignUpName" />;

export function CompanyNameField() {
	const { formatMessage } = useIntl();
	return (
		<CompanyNameInput
			placeholder={formatMessage(messages.inputCompanyName)}
			invalidNameError={formatMessage(messages.companyNameRequired)}
		/>
	);
}

/** The service sends one message for a field, or a list of them. */
function getFirstMessage(fieldErrors: string | string[] | undefined): string | undefined {
	return Array.isArray(fieldErrors) ? fieldErrors[0] : fieldErrors;
}

export function EmailField({ formUserErrors }: { formUserErrors?: RequestErrors }) {
	const { formatMessage } = useIntl();
	const { focusHandlers, textHandlers } = useRiskTracking("email");
	return (
		<InputEmail
			name="email"
			placeholder={formatMessage(commonMessages.inputEmail)}
			autoComplete="email"
			textContentType="emailAddress"
			testID="SignUpEmail"
			validations={{ required: formatMessage(commonMessages.emailRequired) }}
			invalid={getFirstMessage(formUserErrors?.email)}
			{...focusHandlers}
			{...textHandlers}
		/>
	);
}

export const PasswordField = () => <NewPasswordInput testID="SignUpPassword" />;
