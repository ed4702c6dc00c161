import { gql } from "@apollo/client";
import type { RedeemReferralCodeDocument, ReferralDetailsDocument } from "./documents.generated";

export const REFERRAL_DETAILS_QUERY: ReferralDetailsDocument = gql`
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
export const REDEEM_REFERRAL_CODE_MUTATION: RedeemReferralCodeDocument = gql`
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
