/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type RequestTrigger =
  | 'INVOICE'
  | 'JOB';

export type ReviewsInitialMessageSettingsTriggerTypeQueryVariables = Exact<{ [key: string]: never; }>;


export type ReviewsInitialMessageSettingsTriggerTypeQuery = { googleBusinessAccount: { setupComplete: boolean } | null, reviewsInitialMessageSettings: { triggerType: RequestTrigger | null } | null };

export type ReviewsInitialMessageSettingsTriggerTypeDocument = TypedDocumentNode<ReviewsInitialMessageSettingsTriggerTypeQuery, ReviewsInitialMessageSettingsTriggerTypeQueryVariables>;