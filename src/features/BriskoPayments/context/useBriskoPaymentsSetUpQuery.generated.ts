/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsSetUpQueryVariables = Exact<{ [key: string]: never; }>;


export type BriskoPaymentsSetUpQuery = { briskoPaymentsMobileSignUpProgress: { bankAccountConnected: boolean | null, dataConsentAccepted: boolean | null, acceptedTos: boolean | null, nextRequiredAction: string | null, hostedOnboardingCompleted: boolean | null } | null, user: { id: string, phone: { raw: string } | null, contactInfo: { verifiedPhone: string | null } | null } | null };

export type BriskoPaymentsSetUpDocument = TypedDocumentNode<BriskoPaymentsSetUpQuery, BriskoPaymentsSetUpQueryVariables>;