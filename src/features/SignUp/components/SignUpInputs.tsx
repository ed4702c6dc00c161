import { useIntl } from "react-intl";
import { NewPasswordInput, PersonNameInput, useRiskTracking } from "@/components/AccountInputs";
import { commonMessages } from "@/intl";
import type { RequestErrors } from "@/modules/Authentication/requests";
import { InputEmail, InputText } from "@/tessaline";
import { isCompanyName } from "@/utils/nameRules";
import { messages } from "../messages";

export const NameField = () => <PersonNameInput name="yourName" testID="SignUpName" />;

export function CompanyNameField() {
	const { formatMessage } = useIntl();
	const { reportsFocus, reportsText } = useRiskTracking("companyName");
	return (
		<InputText
			name="companyName"
			placeholder={formatMessage(messages.inputCompanyName)}
			textContentType="name"
			autoCapitalize="sentences"
			testID="SignUpCompanyName"
			validations={{
				required: formatMessage(messages.companyNameRequired),
				validate: (text: string) =>
					isCompanyName(text) || formatMessage(messages.companyNameRequired),
			}}
			{...reportsFocus}
			{...reportsText}
		/>
	);
}

export function EmailField({ formUserErrors }: { formUserErrors?: RequestErrors }) {
	const { formatMessage } = useIntl();
	const { reportsFocus, reportsText } = useRiskTracking("email");
	return (
		<InputEmail
			name="email"
			placeholder={formatMessage(commonMessages.inputEmail)}
			autoComplete="email"
			testID="SignUpEmail"
			validations={{ required: formatMessage(commonMessages.emailRequired) }}
			invalid={[formUserErrors?.email ?? []].flat()[0]}
			{...reportsFocus}
			{...reportsText}
		/>
	);
}

export const PasswordField = () => <NewPasswordInput name="password" testID="SignUpPassword" />;
