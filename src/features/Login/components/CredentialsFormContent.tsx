import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useRiskTracking } from "@/components/AccountInputs";
import { commonMessages } from "@/intl";
import type { RequestErrors } from "@/modules/Authentication/requests";
import {
	buildThemedStyles,
	Content,
	InputEmail,
	InputPassword,
	type InputTextHandle,
	PressableRow,
	Text,
} from "@/tessaline";
import { PASSWORD_RESET } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "../messages";

interface Props {
	formUserErrors?: RequestErrors;
	userEmail?: string;
	/** Called by the keyboard's submit key in the password field. */
	onSubmit?: () => void;
}

/** E-mail address and password. What is typed as the password isn't reported to the device-risk service. */
export function CredentialsFormContent({ formUserErrors, userEmail, onSubmit }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const passwordInputRef = useRef<InputTextHandle>(null);
	const emailTracking = useRiskTracking("email");
	const passwordTracking = useRiskTracking("password");
	return (
		<Content childSpacing="small">
			<InputEmail
				name="email"
				placeholder={formatMessage(commonMessages.inputEmail)}
				defaultValue={userEmail}
				validations={{ required: formatMessage(commonMessages.emailRequired) }}
				invalid={Boolean(formUserErrors?.email)}
				// Password managers fill in a username with its password, not an "email".
				textContentType="username"
				autoComplete="username"
				testID="LoginEmail"
				onSubmitEditing={() => passwordInputRef.current?.focus()}
				{...emailTracking.focusHandlers}
				{...emailTracking.textHandlers}
			/>
			<InputPassword
				ref={passwordInputRef}
				name="password"
				placeholder={formatMessage(commonMessages.inputPassword)}
				validations={{ required: formatMessage(commonMessages.passwordRequired) }}
				invalid={Boolean(formUserErrors?.password)}
				autoComplete="current-password"
				testID="LoginPassword"
				onSubmitEditing={onSubmit}
				{...passwordTracking.focusHandlers}
			/>
			<View style={styles.forgotPassword}>
				<PressableRow
					accessibilityRole="link"
					accessibilityLabel={formatMessage(messages.forgotPasswordLabel)}
					testID="LoginForgotPassword"
					onPress={() => openExternalUrl({ url: PASSWORD_RESET })}
					style={styles.link}
				>
					<Text variation="interactive" emphasis="strong" selectable={false}>
						{formatMessage(messages.forgotPasswordLabel)}
					</Text>
				</PressableRow>
			</View>
		</Content>
	);
}

const useStyles = buildThemedStyles(() => ({
	// In a row the link is only as wide as its text.
	forgotPassword: { flexDirection: "row" },
	// High enough for a finger.
	link: { minHeight: 44, justifyContent: "center" },
}));
