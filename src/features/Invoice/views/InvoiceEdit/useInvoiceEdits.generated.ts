/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type DiscountInput = {
  discountRate: number;
  discountType: CostModifierTypeEnum;
};

export type InvoiceTotalsFragment = { id: string, discount: { rate: number, type: CostModifierTypeEnum } | null, amounts: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null };

export type InvoiceEditDiscountMutationVariables = Exact<{
  discountAttributes?: DiscountInput | null | undefined;
  invoiceId: string;
}>;


export type InvoiceEditDiscountMutation = { data: { invoice: { id: string, discount: { rate: number, type: CostModifierTypeEnum } | null, amounts: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceEditTaxRateMutationVariables = Exact<{
  invoiceId: string;
  taxRateId: string;
}>;


export type InvoiceEditTaxRateMutation = { data: { invoice: { id: string, discount: { rate: number, type: CostModifierTypeEnum } | null, amounts: { subtotal: number, discountAmount: number, legacyDiscountAmount: number, total: number, invoiceBalance: number }, taxDetails: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };
