import { useState } from "react";
import { useIntl } from "react-intl";
import { Platform, View } from "react-native";
import { PersonNameInput, SmsConsent } from "@/components/AccountInputs";
import { formatPhoneText, InputPhoneNumber } from "@/components/InputPhoneNumber";
import { buildThemedStyles, Content, Text } from "@/tessaline";
import { PRIVACY_POLICY, TERMS_OF_SERVICE } from "@/utils/links";
import { HiddenField } from "./HiddenField";
import { messages } from "./messages";
import { validatePhoneNumber } from "./validatePhoneNumber";

export function ProfileFormContent() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [hasPhone, setHasPhone] = useState(false);
	return (
		<>
			<Content>
				<Text variation="textSecondary">{formatMessage(messages.subheadingText)}</Text>
			</Content>
			<View style={styles.fields}>
				<PersonNameInput
					name="accountOwnerName"
					placeholder={formatMessage(messages.namePlaceholder)}
					testID="SignUpName"
				/>
				{Platform.OS === "ios" ? <HiddenField /> : null}
				<InputPhoneNumber
					name="phoneNumber"
					placeholder={formatMessage(messages.phoneNumberLabel)}
					validations={{
						// Checks the number as the field shows it.
						validate: (number?: string) =>
							!number || validatePhoneNumber(formatPhoneText(number) ?? "", formatMessage),
					}}
					onChangeText={(number?: string) => setHasPhone(Boolean(number))}
				/>
				{hasPhone ? (
					<SmsConsent
						description={formatMessage(messages.smsMarketingDescription)}
						documents={[
							{ title: formatMessage(messages.privacyPolicyLabel), url: PRIVACY_POLICY },
							{ title: formatMessage(messages.termsOfServiceLabel), url: TERMS_OF_SERVICE },
						]}
					/>
				) : null}
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	fields: { paddingHorizontal: tokens["space-base"] },
}));
