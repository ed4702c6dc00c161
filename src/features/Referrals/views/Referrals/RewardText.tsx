import { useIntl } from "react-intl";
import { Text } from "@/tessaline";
import { messages } from "./messages";

interface RewardTextProps {
	/** Empty if there is no reward. */
	rewardType: string;
	rewardAmount?: number;
}

/** The end of the sentence that names the reward for a referral. */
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
