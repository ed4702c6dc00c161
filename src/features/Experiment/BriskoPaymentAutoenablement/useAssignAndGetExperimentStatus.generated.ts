/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AssignAndGetExperimentStatusMutationVariables = Exact<{
  name: string;
  mobileAppVersion: string;
}>;


export type AssignAndGetExperimentStatusMutation = { assignAndGetExperimentStatus: { experiment: { inExperiment: boolean, name: string, variation: string, variationMembership: { name: string, createdAt: string, updatedAt: string } | null } | null } | null };

export type AssignAndGetExperimentStatusDocument = TypedDocumentNode<AssignAndGetExperimentStatusMutation, AssignAndGetExperimentStatusMutationVariables>;