/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ExpenseQueryVariables = Exact<{
  id: string;
}>;


export type ExpenseQuery = { expense: { description: string | null, title: string, date: string, id: string, total: number | null, reimbursableTo: { id: string, name: { full: string } } | null, linkedJob: { id: string, title: string | null, jobNumber: number, client: { id: string, name: string } } | null, accountingCode: { code: string, id: string } | null, receipt: { url: string, fileSize: number, fileName: string, contentType: string, thumbnailUrl: string | null } | null } | null };

export type ExpenseDetailsFragment = { description: string | null, title: string, date: string, id: string, total: number | null, reimbursableTo: { id: string, name: { full: string } } | null, linkedJob: { id: string, title: string | null, jobNumber: number, client: { id: string, name: string } } | null, accountingCode: { code: string, id: string } | null, receipt: { url: string, fileSize: number, fileName: string, contentType: string, thumbnailUrl: string | null } | null };

export type ExpenseDocument = TypedDocumentNode<ExpenseQuery, ExpenseQueryVariables>;