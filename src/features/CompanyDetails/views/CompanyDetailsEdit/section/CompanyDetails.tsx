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
	const tracked = (field: keyof CompanyValues) => ({
		name: field,
		onChangeText: (text: string) => trackTextChange(field, text),
		onFocus: () => trackFocusChange(field, true),
		onBlur: () => trackFocusChange(field, false),
	});
	return (
		<Card>
			<Content>
				<View>
					<InputText
						{...tracked("name")}
						placeholder={formatMessage(messages.companyNamePlaceholder)}
						autoComplete="organization"
						textContentType="organizationName"
						validations={{
							validate: (text: string) =>
								Boolean(text?.trim()) || formatMessage(messages.companyNameRequired),
						}}
					/>
					<InputEmail
						{...tracked("email")}
						placeholder={formatMessage(messages.companyEmailAddressPlaceholder)}
						autoComplete="email"
						textContentType="emailAddress"
					/>
					<InputPhoneNumber
						{...tracked("phone")}
						placeholder={formatMessage(messages.companyPhoneNumberPlaceholder)}
					/>
					<InputText
						{...tracked("websiteUrl")}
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
