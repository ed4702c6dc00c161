import { useIntl } from "react-intl";
import { Banner } from "@/tessaline";
import { RedemptionStatus } from "../../redemption";
import { messages } from "./messages";

const banners = {
	[RedemptionStatus.Success]: { type: "notice", message: messages.redeemed },
	[RedemptionStatus.GenericRedemptionError]: {
		type: "error",
		message: messages.unableToRedeemCode,
	},
	[RedemptionStatus.CannotRedeemOwnCode]: {
		type: "error",
		message: messages.unableToRedeemOwnCode,
	},
	[RedemptionStatus.CannotReferOwnAccount]: {
		type: "error",
		message: messages.unableToReferOwnAccount,
	},
} as const;

export function RedeemCodeBanner({ redemptionStatus }: { redemptionStatus?: RedemptionStatus }) {
	const { formatMessage } = useIntl();
	const banner = redemptionStatus === undefined ? undefined : banners[redemptionStatus];
	if (!banner) return null;
	return <Banner type={banner.type}>{formatMessage(banner.message)}</Banner>;
}
