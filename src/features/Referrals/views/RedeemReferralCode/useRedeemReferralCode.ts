import { useApolloClient } from "@apollo/client/react";
import { REDEEM_REFERRAL_CODE_MUTATION, REFERRAL_DETAILS_QUERY } from "../../documents";
import { RedemptionStatus } from "../../redemption";

export const UNABLE_TO_REDEEM_OWN_CODE_ERROR_MESSAGE = "Unable to redeem own referral code";
export const UNABLE_TO_REFER_OWN_ACCOUNT_ERROR_MESSAGE =
	"Unable to redeem referral code for user under the same account";

type RedemptionErrorStatus = Exclude<RedemptionStatus, RedemptionStatus.Success>;

type Redemption =
	| { status: RedemptionStatus.Success; referredByCode: string | null }
	| { status: RedemptionErrorStatus };

/** The service gives the reason only as text. */
export function getRedemptionErrorStatus(
	redemptionErrors: readonly { message: string }[] | null | undefined,
): RedemptionErrorStatus {
	const errorMessages = (redemptionErrors ?? []).map(({ message }) => message);
	if (errorMessages.includes(UNABLE_TO_REDEEM_OWN_CODE_ERROR_MESSAGE))
		return RedemptionStatus.CannotRedeemOwnCode;
	if (errorMessages.includes(UNABLE_TO_REFER_OWN_ACCOUNT_ERROR_MESSAGE))
		return RedemptionStatus.CannotReferOwnAccount;
	return RedemptionStatus.GenericRedemptionError;
}

/** Redeems a code and never rejects. */
export function useRedeemReferralCode() {
	const client = useApolloClient();

	/** If the response to an earlier request got lost, the service refuses the code that it has already redeemed. */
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
		if (status === RedemptionStatus.GenericRedemptionError) return findEarlierRedemption(code);
		return { status };
	};

	return (code: string): Promise<Redemption> =>
		redeem(code)
			.catch(() => findEarlierRedemption(code))
			.catch(() => ({ status: RedemptionStatus.GenericRedemptionError }));
}
