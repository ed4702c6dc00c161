import { useIntl } from "react-intl";
import { Text } from "@/tessaline";
import { messages } from "./messages";

interface RewardTextProps {
	/** Empty when there is no reward. */
	rewardType: string;
	rewardAmount?: number;
}

/** The end of a sentence that says what somebody gets for a friend. */
export function RewardText({ rewardType, rewardAmount }: RewardTextProps) {
	const { formatMessage } = useIntl();
	if (!rewardAmount) return null;
	if (rewardType === "CreditsReferralReward")
		return (
			<>
				<Text emphasis="strong">{formatMessage(messages.rewardOnline)}</Text>
				{formatMessage(messages.rewardSuffix)}
			</>
		);
	if (rewardType !== "GiftCardReferralReward") return null;
	return (
		<>
			{formatMessage(messages.rewardMobile1)}
			<Text emphasis="strong">{`$${formatMessage(messages.rewardMobile2, { rewardAmount })}`}</Text>
			{formatMessage(messages.rewardSuffix)}
		</>
	);
}
