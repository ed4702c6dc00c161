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
			invalid={[formUserErrors?.email ?? []].flat()[0]}
			{...focusHandlers}
			{...textHandlers}
		/>
	);
}

export const PasswordField = () => <NewPasswordInput testID="SignUpPassword" />;
