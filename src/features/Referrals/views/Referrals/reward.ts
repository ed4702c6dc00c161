import type { ReferralDetailsQuery } from "../../documents.generated";

export type ReferralDetails = NonNullable<ReferralDetailsQuery["referralDetails"]>;
type RewardDetails = Pick<ReferralDetails, "referralReward">;

export const getReferralRewardType = (details: RewardDetails | undefined) =>
	details?.referralReward?.__typename;

/** The gift card's dollars, or the free months. */
export function getReferralRewardAmount(details: RewardDetails | undefined): number | undefined {
	const reward = details?.referralReward;
	if (!reward) return undefined;
	return "months" in reward ? reward.months : reward.amount;
}
