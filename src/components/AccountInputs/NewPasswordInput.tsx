/*
 * Renders the password field of a form, with its length rule and a hint that disappears once the
 * rule is met. The form's own validation and the local state both use the same minimum, so the
 * hint and the error agree. Only focus and blur go to risk tracking.
 */
import { useState } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { InputPassword } from "@/tessaline";
import { useRiskTracking } from "./useRiskTracking";

const MIN_LENGTH = 6;

/** The password for a new account. What is typed isn't reported to the device-risk service. */
export function NewPasswordInput({ testID }: { testID?: string }) {
	const { formatMessage } = useIntl();
	const { focusHandlers } = useRiskTracking("password");
	// Starts false, so the hint shows before anything is typed. With "abcde" (5 characters) it
	// stays, with "abcdef" (6) it goes, and deleting a character brings it back.
	const [isLongEnough, setIsLongEnough] = useState(false);
	return (
		<InputPassword
			name="password"
			placeholder={formatMessage(commonMessages.inputPassword)}
			assistiveText={isLongEnough ? "" : formatMessage(commonMessages.passwordAssistiveText)}
			textContentType="newPassword"
			autoComplete="new-password"
			testID={testID}
			validations={{
				required: formatMessage(commonMessages.passwordRequired),
				minLength: { value: MIN_LENGTH, message: formatMessage(commonMessages.passwordMinLength) },
			}}
			onChangeText={(text?: string) => setIsLongEnough((text ?? "").length >= MIN_LENGTH)}
			{...focusHandlers}
		/>
	);
}
