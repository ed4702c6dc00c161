import { useIntl } from "react-intl";
import { DisclosureWebView } from "@/components/DisclosureWebView";
import { useModalTitle } from "@/components/NavigationHeader";
import { messages } from "./messages";
import { referralsTermsOfUseContent } from "./referralsTermsOfUseContent";

export function ReferralsTermsOfUseLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.referralsTermsOfUseTitle));
	return <DisclosureWebView content={referralsTermsOfUseContent} />;
}
