import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { Auth0SignUpView } from "@/features/SignUp";
import { messages } from "./messages";

/** Accounts that sign up with this get the point of sale. */
export const POS_SIGN_UP_ATTRIBUTION = { name: "mobile_p_o_s_", value: "pilot" };

const NoBackButton = () => null;

export function POSSignUpView() {
	const { formatMessage } = useIntl();
	return (
		<>
			<NavigationHeader withLogoHeader leading={NoBackButton} showBriskoAiIcon={false} />
			<Auth0SignUpView
				headerText={formatMessage(messages.posSignUpHeader)}
				attribution={POS_SIGN_UP_ATTRIBUTION}
			/>
		</>
	);
}
