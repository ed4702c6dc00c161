import { useIntl } from "react-intl";
import { Auth0SignUpView } from "@/features/SignUp";
import { POSLogoHeader } from "../../components/POSLogoHeader";
import { messages } from "./messages";

/** Accounts that sign up with this get the point of sale. */
export const POS_SIGN_UP_ATTRIBUTION = { name: "mobile_p_o_s_", value: "pilot" };

export function POSSignUpView() {
	const { formatMessage } = useIntl();
	return (
		<>
			<POSLogoHeader />
			<Auth0SignUpView
				headerText={formatMessage(messages.posSignUpHeader)}
				attribution={POS_SIGN_UP_ATTRIBUTION}
			/>
		</>
	);
}
