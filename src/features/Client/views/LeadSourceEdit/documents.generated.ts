/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CustomLeadSourceInput = {
  label: string;
};

export type LeadSourcesQueryVariables = Exact<{ [key: string]: never; }>;


export type LeadSourcesQuery = { leadSources: { nodes: Array<{ id: string | null, isCustom: boolean, label: string }> } };

export type CustomLeadSourceCreateMutationVariables = Exact<{
  input: CustomLeadSourceInput;
}>;


export type CustomLeadSourceCreateMutation = { customLeadSourceCreate: { customLeadSource: { id: string, label: string } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type LeadSourcesDocument = TypedDocumentNode<LeadSourcesQuery, LeadSourcesQueryVariables>;
export type CustomLeadSourceCreateDocument = TypedDocumentNode<CustomLeadSourceCreateMutation, CustomLeadSourceCreateMutationVariables>;