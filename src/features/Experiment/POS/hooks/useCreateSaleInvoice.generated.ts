/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CreatePlaceholderClientInvoiceInput = {
  lineItems: Array<PlaceholderLineItemInput>;
  tax?: InvoiceCreateTaxInput | null | undefined;
};

export type InvoiceCreateTaxInput = {
  taxCalculationMethod: TaxCalculationMethodType;
  taxRateId?: string | null | undefined;
};

export type PlaceholderLineItemInput = {
  cost?: number | null | undefined;
  name: string;
  quantity?: number | null | undefined;
  taxable?: boolean | null | undefined;
  unitPrice?: number | null | undefined;
};

export type TaxCalculationMethodType =
  | 'EXCLUSIVE'
  | 'INCLUSIVE';

export type CreatePlaceholderClientInvoiceMutationVariables = Exact<{
  input: CreatePlaceholderClientInvoiceInput;
}>;


export type CreatePlaceholderClientInvoiceMutation = { data: { client: { id: string } | null, invoice: { id: string } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type CreatePlaceholderClientInvoiceDocument = TypedDocumentNode<CreatePlaceholderClientInvoiceMutation, CreatePlaceholderClientInvoiceMutationVariables>;