/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type LatestMoneyAccountFragment = { id: string, availableBalance: number | null, balanceOutboundPending: number | null, dailySameDayAchLimitAvailable: number | null, dailyStandardAchLimitAvailable: number | null, sameDayTransferFee: number | null, sameDayTransferCutoffDate: string | null, hasActivatedCard: boolean | null, isPayoutAccount: boolean | null };

export type MoneyManagementFetchLatestAccountMutationVariables = Exact<{ [key: string]: never; }>;


export type MoneyManagementFetchLatestAccountMutation = { data: { account: { id: string, availableBalance: number | null, balanceOutboundPending: number | null, dailySameDayAchLimitAvailable: number | null, dailyStandardAchLimitAvailable: number | null, sameDayTransferFee: number | null, sameDayTransferCutoffDate: string | null, hasActivatedCard: boolean | null, isPayoutAccount: boolean | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementFetchLatestAccountDocument = TypedDocumentNode<MoneyManagementFetchLatestAccountMutation, MoneyManagementFetchLatestAccountMutationVariables>;