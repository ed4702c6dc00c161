/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AssessmentExistsQueryVariables = Exact<{
  id: string;
}>;


export type AssessmentExistsQuery = { record: { id: string } | null };

export type InvoiceExistsQueryVariables = Exact<{
  id: string;
}>;


export type InvoiceExistsQuery = { record: { id: string } | null };

export type JobExistsQueryVariables = Exact<{
  id: string;
}>;


export type JobExistsQuery = { record: { id: string } | null };

export type QuoteExistsQueryVariables = Exact<{
  id: string;
}>;


export type QuoteExistsQuery = { record: { id: string } | null };

export type RequestExistsQueryVariables = Exact<{
  id: string;
}>;


export type RequestExistsQuery = { record: { id: string } | null };

export type TaskExistsQueryVariables = Exact<{
  id: string;
}>;


export type TaskExistsQuery = { record: { id: string } | null };

export type VisitExistsQueryVariables = Exact<{
  id: string;
}>;


export type VisitExistsQuery = { record: { id: string } | null };

export type AssessmentExistsDocument = TypedDocumentNode<AssessmentExistsQuery, AssessmentExistsQueryVariables>;
export type InvoiceExistsDocument = TypedDocumentNode<InvoiceExistsQuery, InvoiceExistsQueryVariables>;
export type JobExistsDocument = TypedDocumentNode<JobExistsQuery, JobExistsQueryVariables>;
export type QuoteExistsDocument = TypedDocumentNode<QuoteExistsQuery, QuoteExistsQueryVariables>;
export type RequestExistsDocument = TypedDocumentNode<RequestExistsQuery, RequestExistsQueryVariables>;
export type TaskExistsDocument = TypedDocumentNode<TaskExistsQuery, TaskExistsQueryVariables>;
export type VisitExistsDocument = TypedDocumentNode<VisitExistsQuery, VisitExistsQueryVariables>;