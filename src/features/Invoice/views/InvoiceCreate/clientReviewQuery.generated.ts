/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ClientAutomatedReviewDetailsQueryVariables = Exact<{
  clientId: string;
}>;


export type ClientAutomatedReviewDetailsQuery = { clientAutomatedReviewDetails: { sendRequestAvailable: boolean, allowReviewRequests: boolean } | null };

export type ClientAutomatedReviewDetailsDocument = TypedDocumentNode<ClientAutomatedReviewDetailsQuery, ClientAutomatedReviewDetailsQueryVariables>;