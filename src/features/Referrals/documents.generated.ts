/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ReferralDetailsQueryVariables = Exact<{ [key: string]: never; }>;


export type ReferralDetailsQuery = { referralDetails: { referralCode: string | null, referredByCode: string | null, canRedeemReferralCode: boolean | null, referralReward:
      | { __typename: 'CreditsReferralReward', months: number }
      | { __typename: 'GiftCardReferralReward', amount: number }
     | null } | null };

export type RedeemReferralCodeMutationVariables = Exact<{
  referredByCode: string;
}>;


export type RedeemReferralCodeMutation = { redeemReferralCode: { referralDetails: { referralCode: string | null, referredByCode: string | null } | null, redemptionErrors: Array<{ message: string, path: Array<string> }> | null } | null };

export type ReferralDetailsDocument = TypedDocumentNode<ReferralDetailsQuery, ReferralDetailsQueryVariables>;
export type RedeemReferralCodeDocument = TypedDocumentNode<RedeemReferralCodeMutation, RedeemReferralCodeMutationVariables>;