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
	/** For the keyboard's submit key. */
	onSubmit?: () => void;
}

/** E-mail address and password. Risk tracking never gets the password's text. */
export function CredentialsFormContent({ formUserErrors, userEmail, onSubmit }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const password = useRef<InputTextHandle>(null);
	const email = useRiskTracking("email");
	const { focusHandlers } = useRiskTracking("password");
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
				onSubmitEditing={() => password.current?.focus()}
				{...email.focusHandlers}
				{...email.textHandlers}
			/>
			<InputPassword
				ref={password}
				name="password"
				placeholder={formatMessage(commonMessages.inputPassword)}
				validations={{ required: formatMessage(commonMessages.passwordRequired) }}
				invalid={Boolean(formUserErrors?.password)}
				autoComplete="current-password"
				testID="LoginPassword"
				onSubmitEditing={onSubmit}
				{...focusHandlers}
			/>
			<View style={styles.forgot}>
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
	forgot: { flexDirection: "row" },
	link: { minHeight: 44, justifyContent: "center" },
}));
