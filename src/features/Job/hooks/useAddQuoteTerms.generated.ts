/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type JobTermsQueryVariables = Exact<{
  jobId: string;
  canViewPricing: boolean;
}>;


export type JobTermsQuery = { job: { id: string, property: { id: string, taxRate: { id: string, name: string, label: string, tax: number } | null } | null, quote: { id: string, taxRate: { id: string, name: string, label: string, tax: number } | null, discount?: { rate: number, type: CostModifierTypeEnum } | null, unallocatedDepositRecords: { nodes: Array<
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
        > } } | null } | null };

export type JobTermsDocument = TypedDocumentNode<JobTermsQuery, JobTermsQueryVariables>;