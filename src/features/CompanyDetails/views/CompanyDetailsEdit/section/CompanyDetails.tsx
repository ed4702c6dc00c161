import { useIntl } from "react-intl";
import { View } from "react-native";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";
import { Card, Content, InputEmail, InputText } from "@/tessaline";
import type { CompanyValues } from "../companyForm";
import { messages } from "./messages";

export function CompanyDetails() {
	const { formatMessage } = useIntl();
	const { trackTextChange, trackFocusChange } = useRiskEvaluation();
	const getTrackedInputProps = (field: keyof CompanyValues) => ({
		name: field,
		onChangeText: (text: string) => trackTextChange(field, text),
		onFocus: () => trackFocusChange(field, true),
		onBlur: () => trackFocusChange(field, false),
	});
	const validateName = (name: string | undefined): true | string =>
		name?.trim() ? true : formatMessage(messages.companyNameRequired);
	return (
		<Card>
			<Content>
				<View>
					<InputText
						{...getTrackedInputProps("name")}
						placeholder={formatMessage(messages.companyNamePlaceholder)}
						autoComplete="organization"
						textContentType="organizationName"
						validations={{ validate: validateName }}
					/>
					<InputEmail
						{...getTrackedInputProps("email")}
						placeholder={formatMessage(messages.companyEmailAddressPlaceholder)}
						autoComplete="email"
						textContentType="emailAddress"
					/>
					<InputPhoneNumber
						{...getTrackedInputProps("phone")}
						placeholder={formatMessage(messages.companyPhoneNumberPlaceholder)}
					/>
					<InputText
						{...getTrackedInputProps("websiteUrl")}
						placeholder={formatMessage(messages.companyWebSiteURLPlaceholder)}
						keyboard="url"
						autoComplete="url"
						textContentType="URL"
						autoCapitalize="none"
						autoCorrect={false}
					/>
				</View>
			</Content>
		</Card>
	);
}
