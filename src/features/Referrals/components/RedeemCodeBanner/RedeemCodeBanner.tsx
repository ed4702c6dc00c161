import { useIntl } from "react-intl";
import { Banner } from "@/tessaline";
import { RedemptionStatus } from "../../redemption";
import { messages } from "./messages";

const banners: Record<RedemptionStatus, [type: "notice" | "error", text: keyof typeof messages]> = {
	[RedemptionStatus.Success]: ["notice", "redeemed"],
	[RedemptionStatus.GenericRedemptionError]: ["error", "unableToRedeemCode"],
	[RedemptionStatus.CannotRedeemOwnCode]: ["error", "unableToRedeemOwnCode"],
	[RedemptionStatus.CannotReferOwnAccount]: ["error", "unableToReferOwnAccount"],
};

export function RedeemCodeBanner({ redemptionStatus }: { redemptionStatus?: RedemptionStatus }) {
	const { formatMessage } = useIntl();
	const banner = redemptionStatus === undefined ? undefined : banners[redemptionStatus];
	if (!banner) return null;
	const [type, text] = banner;
	return <Banner type={type}>{formatMessage(messages[text])}</Banner>;
}
