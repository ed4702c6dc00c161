import { useState } from "react";
import { useIntl } from "react-intl";
import { Platform, View } from "react-native";
import { PersonNameInput } from "@/components/AccountInputs";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { buildThemedStyles, Content, Text } from "@/tessaline";
import { HiddenField } from "./HiddenField";
import { messages } from "./messages";
import { SmsConsent } from "./SmsConsent";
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
						validate: (number?: string) => !number || validatePhoneNumber(number, formatMessage),
					}}
					onChangeText={(number?: string) => setHasPhone(Boolean(number))}
				/>
				{hasPhone ? <SmsConsent /> : null}
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	fields: { paddingHorizontal: tokens["space-base"] },
}));
