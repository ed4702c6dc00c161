/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsLimitsChangeRequestCreateInput = {
  limitsType: BriskoPaymentsLimitsChangeRequestLimits;
};

export type BriskoPaymentsLimitsChangeRequestLimits =
  | 'ACH';

export type BriskoPaymentsLimitsChangeRequestStatus =
  | 'APPROVED'
  | 'DECLINED'
  | 'PENDING';

export type BriskoPaymentsLimitsChangeRequestCreateMutationVariables = Exact<{
  input: BriskoPaymentsLimitsChangeRequestCreateInput;
}>;


export type BriskoPaymentsLimitsChangeRequestCreateMutation = { briskoPaymentsLimitsChangeRequestCreate: { briskoPaymentsLimitsChangeRequest: { limitsType: BriskoPaymentsLimitsChangeRequestLimits, status: BriskoPaymentsLimitsChangeRequestStatus, requestedAt: string, id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type BriskoPaymentsLimitsChangeRequestCreateDocument = TypedDocumentNode<BriskoPaymentsLimitsChangeRequestCreateMutation, BriskoPaymentsLimitsChangeRequestCreateMutationVariables>;