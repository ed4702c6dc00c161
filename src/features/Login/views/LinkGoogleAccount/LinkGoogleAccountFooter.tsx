import { useIntl } from "react-intl";
import { PressableLine } from "@/components/PressableLine";
import { open, SIGN_UP_ROUTE } from "@/navigation/routes";
import { messages } from "./messages";

export function LinkGoogleAccountFooter() {
	const { formatMessage } = useIntl();
	return (
		<PressableLine
			text={formatMessage(messages.signUpTextLabel)}
			action={formatMessage(messages.signUpLabel)}
			onPress={() => open(SIGN_UP_ROUTE)}
		/>
	);
}
