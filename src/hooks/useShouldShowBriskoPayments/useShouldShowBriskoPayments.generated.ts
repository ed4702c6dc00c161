/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsAvailabilityQueryVariables = Exact<{ [key: string]: never; }>;


export type BriskoPaymentsAvailabilityQuery = { briskoPaymentsManagedAccount: { onByDefault: boolean, signupProgress: string } | null, feature: { id: string, bPayAvailable: boolean } | null, accountFeatureFlag: { demoBPayEnabled: boolean } | null };

export type BriskoPaymentsAvailabilityDocument = TypedDocumentNode<BriskoPaymentsAvailabilityQuery, BriskoPaymentsAvailabilityQueryVariables>;