/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type EditProgressInvoicingScheduleInput = {
  id: string;
  mode: string;
  scheduledInvoices: Array<ScheduledInvoiceInput>;
};

export type ScheduledInvoiceInput = {
  amount: number;
  description?: string | null | undefined;
  id: string;
  isDeposit: boolean;
  ratio?: number | null | undefined;
};

export type EditProgressInvoicingScheduleMutationVariables = Exact<{
  input: EditProgressInvoicingScheduleInput;
}>;


export type EditProgressInvoicingScheduleMutation = { editProgressInvoicingSchedule: { success: boolean, userErrors: Array<{ message: string, path: Array<string> }> } };

export type EditProgressInvoicingScheduleDocument = TypedDocumentNode<EditProgressInvoicingScheduleMutation, EditProgressInvoicingScheduleMutationVariables>;