/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsManagedAccountQueryVariables = Exact<{
  isAccountOwner: boolean;
}>;


export type BriskoPaymentsManagedAccountQuery = { briskoPaymentsManagedAccount: { acceptedTtpIosTos: boolean | null, achSettlementDelayDays?: number | null, connectedAccountOriginPlatform?: string | null, pendingVerification?: boolean | null, chargesEnabled?: boolean | null, bankName?: string | null, bankLast4?: string | null, payoutDelayDaysType?: string | null, manualPayoutsEnabled?: boolean | null, globalPayoutsEnabled?: boolean | null, payoutSchedule?: { delayDays: number | null } | null } | null, moneyManagementAccount?: { id: string, isPayoutAccount: boolean | null } | null };

export type BriskoPaymentsManagedAccountDocument = TypedDocumentNode<BriskoPaymentsManagedAccountQuery, BriskoPaymentsManagedAccountQueryVariables>;