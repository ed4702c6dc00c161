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
	const [hasPhoneNumber, setHasPhoneNumber] = useState(false);
	const validate = (phoneNumber?: string): true | string => {
		if (!phoneNumber) return true;
		// The rule expects the number as the field shows it.
		const visibleNumber = formatPhoneText(phoneNumber) ?? "";
		return validatePhoneNumber(visibleNumber, formatMessage);
	};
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
					validations={{ validate }}
					onChangeText={(phoneNumber?: string) => setHasPhoneNumber(Boolean(phoneNumber))}
				/>
				{hasPhoneNumber ? (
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
