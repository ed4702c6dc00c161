import { useIntl } from "react-intl";
import { DisclosureWebView } from "@/components/DisclosureWebView";
import { useModalTitle } from "@/components/NavigationHeader";
import { messages } from "./messages";

const manageAccountTermsConditions = `
<div>
mm terms and conditions
</div>
`;

/** The terms that the app brings along. */
export function ManageAccountTermsConditions() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.termsAndConditions));
	return <DisclosureWebView content={manageAccountTermsConditions} />;
}
