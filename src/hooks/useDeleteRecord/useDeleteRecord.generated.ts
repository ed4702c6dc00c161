/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type RecordExistsQueryVariables = Exact<{
  id: string;
  isAssessment: boolean;
  isInvoice: boolean;
  isJob: boolean;
  isQuote: boolean;
  isRequest: boolean;
  isTask: boolean;
  isVisit: boolean;
}>;


export type RecordExistsQuery = { assessment?: { id: string } | null, invoice?: { id: string } | null, job?: { id: string } | null, quote?: { id: string } | null, request?: { id: string } | null, task?: { id: string } | null, visit?: { id: string } | null };

export type RecordExistsDocument = TypedDocumentNode<RecordExistsQuery, RecordExistsQueryVariables>;