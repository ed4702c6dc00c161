import type { ReferralDetailsQuery } from "../../documents.generated";

export type ReferralDetails = NonNullable<ReferralDetailsQuery["referralDetails"]>;
type Reward = Pick<ReferralDetails, "referralReward">;

export const getReferralRewardType = (details: Reward | undefined) =>
	details?.referralReward?.__typename;

/** The gift card's dollars, or the free months. */
export function getReferralRewardAmount(details: Reward | undefined): number | undefined {
	const reward = details?.referralReward;
	if (!reward) return undefined;
	return "months" in reward ? reward.months : reward.amount;
}
