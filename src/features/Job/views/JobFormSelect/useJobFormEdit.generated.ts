/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type FormAttachmentInput = {
  formIds: Array<string>;
};

export type JobEditJobFormsMutationVariables = Exact<{
  jobId: string;
  input: FormAttachmentInput;
}>;


export type JobEditJobFormsMutation = { data: { job: { id: string, forms: { nodes: Array<{ id: string, name: string }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type JobEditJobFormsDocument = TypedDocumentNode<JobEditJobFormsMutation, JobEditJobFormsMutationVariables>;