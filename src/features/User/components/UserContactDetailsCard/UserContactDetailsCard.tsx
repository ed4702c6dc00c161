import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { Card, Content, InputEmail, InputText } from "@/tessaline";
import { messages } from "./messages";

/** A new member's name and contact details. Only the name is required. */
export function UserContactDetailsCard({ children }: { children?: ReactNode }) {
	const { formatMessage } = useIntl();
	return (
		<Card>
			<Content>
				{children}
				<View>
					<InputText
						name="name"
						placeholder={formatMessage(messages.name)}
						autoCorrect={false}
						autoCapitalize="words"
						validations={{ required: formatMessage(messages.requiredNameInputText) }}
					/>
					<InputEmail name="emailAddress" placeholder={formatMessage(messages.emailAddress)} />
					<InputPhoneNumber name="phoneNumber" placeholder={formatMessage(messages.phoneNumber)} />
				</View>
			</Content>
		</Card>
	);
}
