/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ExpenseCreateInput = {
  accountingCodeId?: string | null | undefined;
  date: string;
  description?: string | null | undefined;
  linkedJobId?: string | null | undefined;
  /** The address of the uploaded file. */
  receiptUrl?: string | null | undefined;
  reimbursableToId?: string | null | undefined;
  title: string;
  total?: number | null | undefined;
};

export type ExpenseCreateMutationVariables = Exact<{
  input: ExpenseCreateInput;
}>;


export type ExpenseCreateMutation = { data: { expense: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type ExpenseCreateDocument = TypedDocumentNode<ExpenseCreateMutation, ExpenseCreateMutationVariables>;