import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { messages } from "./messages";
import { RedeemReferralCode } from "./RedeemReferralCode";

export function RedeemReferralCodeLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.redeemCodeTitle));
	return <RedeemReferralCode />;
}
