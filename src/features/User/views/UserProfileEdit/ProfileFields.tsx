import { useIntl } from "react-intl";
import { View } from "react-native";
import { useRiskTracking } from "@/components/AccountInputs";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { InputText, isEmailAddress } from "@/tessaline";
import { messages } from "./messages";
import type { ProfileValues } from "./useProfileEdit";

/** Digits with the usual separators. */
function isPhoneNumber(text: string): boolean {
	const hasOnlyPhoneCharacters = /^\+?[\d\s().\-/]+$/.test(text.trim());
	const digitCount = text.replace(/\D/g, "").length;
	return hasOnlyPhoneCharacters && digitCount >= 7 && digitCount <= 15;
}

interface Props {
	/** A stored address or number may stay as it is, even if it is empty or invalid. */
	storedValues: ProfileValues;
	/** Without the number, an empty field would look as if the user had none. */
	isPhoneNumberLoaded: boolean;
}

/** The user's name and contact details. */
export function ProfileFields({ storedValues, isPhoneNumberLoaded }: Props) {
	const { formatMessage } = useIntl();
	const nameTracking = useRiskTracking("name");
	const emailTracking = useRiskTracking("emailAddress");
	const phoneTracking = useRiskTracking("phoneNumber");
	return (
		<View>
			<InputText
				name="name"
				placeholder={formatMessage(messages.namePlaceholder)}
				autoCorrect={false}
				autoCapitalize="words"
				validations={{
					validate: (name?: string) =>
						Boolean(name?.trim()) || formatMessage(messages.nameRequired),
				}}
				{...nameTracking.focusHandlers}
				{...nameTracking.textHandlers}
			/>
			<InputText
				name="emailAddress"
				placeholder={formatMessage(messages.emailAddressPlaceholder)}
				keyboard="email-address"
				autoCapitalize="none"
				autoCorrect={false}
				validations={{
					validate: (address: string) =>
						address === storedValues.emailAddress ||
						isEmailAddress(address) ||
						formatMessage(messages.validEmailRequired),
				}}
				{...emailTracking.focusHandlers}
				{...emailTracking.textHandlers}
			/>
			{isPhoneNumberLoaded ? (
				<InputPhoneNumber
					name="phoneNumber"
					placeholder={formatMessage(messages.phoneNumberPlaceholder)}
					validations={{
						validate: (number: string) =>
							number === storedValues.phoneNumber ||
							isPhoneNumber(number) ||
							formatMessage(messages.validPhoneNumberRequired),
					}}
					{...phoneTracking.focusHandlers}
					{...phoneTracking.textHandlers}
				/>
			) : null}
		</View>
	);
}
