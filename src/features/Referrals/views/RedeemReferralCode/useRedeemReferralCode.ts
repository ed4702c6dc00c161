import { useApolloClient } from "@apollo/client/react";
import { REDEEM_REFERRAL_CODE_MUTATION, REFERRAL_DETAILS_QUERY } from "../../documents";
import { RedemptionStatus } from "../../redemption";

export const UNABLE_TO_REDEEM_OWN_CODE_ERROR_MESSAGE = "Unable to redeem own referral code";
export const UNABLE_TO_REFER_OWN_ACCOUNT_ERROR_MESSAGE =
	"Unable to redeem referral code for user under the same account";

/** The service gives the reason only as text. */
export function getRedemptionErrorStatus(
	redemptionErrors: readonly { message: string }[] | null | undefined,
): RedemptionStatus {
	const texts = (redemptionErrors ?? []).map(({ message }) => message);
	if (texts.includes(UNABLE_TO_REDEEM_OWN_CODE_ERROR_MESSAGE))
		return RedemptionStatus.CannotRedeemOwnCode;
	return texts.includes(UNABLE_TO_REFER_OWN_ACCOUNT_ERROR_MESSAGE)
		? RedemptionStatus.CannotReferOwnAccount
		: RedemptionStatus.GenericRedemptionError;
}

type Redemption =
	| { status: RedemptionStatus.Success; referredByCode: string | null }
	| { status: Exclude<RedemptionStatus, RedemptionStatus.Success> };

/** Redeems a code and never rejects. */
export function useRedeemReferralCode() {
	const client = useApolloClient();

	/** An earlier request may have redeemed the code, but lost its answer: the service refuses it a second time. */
	const findEarlierRedemption = async (code: string): Promise<Redemption> => {
		const { data } = await client.query({
			query: REFERRAL_DETAILS_QUERY,
			fetchPolicy: "network-only",
		});
		const referredByCode = data?.referralDetails?.referredByCode;
		return referredByCode?.toUpperCase() === code.toUpperCase()
			? { status: RedemptionStatus.Success, referredByCode }
			: { status: RedemptionStatus.GenericRedemptionError };
	};

	const redeem = async (code: string): Promise<Redemption> => {
		const { data } = await client.mutate({
			mutation: REDEEM_REFERRAL_CODE_MUTATION,
			variables: { referredByCode: code },
		});
		const { referralDetails, redemptionErrors } = data?.redeemReferralCode ?? {};
		if (referralDetails && redemptionErrors?.length === 0)
			return { status: RedemptionStatus.Success, referredByCode: referralDetails.referredByCode };
		const status = getRedemptionErrorStatus(redemptionErrors);
		return status === RedemptionStatus.GenericRedemptionError
			? findEarlierRedemption(code)
			: { status: status as Exclude<RedemptionStatus, RedemptionStatus.Success> };
	};

	return (code: string): Promise<Redemption> =>
		redeem(code)
			.catch(() => findEarlierRedemption(code))
			.catch(() => ({ status: RedemptionStatus.GenericRedemptionError }));
}
