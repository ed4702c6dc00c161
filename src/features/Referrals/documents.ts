import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	RedeemReferralCodeMutation,
	RedeemReferralCodeMutationVariables,
	ReferralDetailsQuery,
} from "./documents.generated";

export const REFERRAL_DETAILS_QUERY: TypedDocumentNode<ReferralDetailsQuery> = gql`
	query referralDetails {
		referralDetails {
			referralCode
			referredByCode
			canRedeemReferralCode
			referralReward {
				__typename
				... on GiftCardReferralReward {
					amount
				}
				... on CreditsReferralReward {
					months
				}
			}
		}
	}
`;

/** Refusals come in `redemptionErrors`. */
export const REDEEM_REFERRAL_CODE_MUTATION: TypedDocumentNode<
	RedeemReferralCodeMutation,
	RedeemReferralCodeMutationVariables
> = gql`
	mutation RedeemReferralCode($referredByCode: String!) {
		redeemReferralCode(referredByCode: $referredByCode) {
			referralDetails {
				referralCode
				referredByCode
			}
			redemptionErrors {
				message
				path
			}
		}
	}
`;
