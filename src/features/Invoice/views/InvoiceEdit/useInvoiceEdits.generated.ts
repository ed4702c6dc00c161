/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type CustomFieldAreaInput = {
  length?: number | null | undefined;
  width?: number | null | undefined;
};

export type CustomFieldEditInput = {
  customFieldConfigurationId: string;
  valueArea?: CustomFieldAreaInput | null | undefined;
  valueDropdown?: string | null | undefined;
  valueLink?: CustomFieldLinkInput | null | undefined;
  valueNumeric?: number | null | undefined;
  valueText?: string | null | undefined;
  valueTrueFalse?: boolean | null | undefined;
};

export type CustomFieldLinkInput = {
  text?: string | null | undefined;
  url?: string | null | undefined;
};

export type DiscountInput = {
  discountRate: number;
  discountType: CostModifierTypeEnum;
};

/** Either the days to pay or the due date. */
export type InvoiceDueDetails = {
  dueDate?: string | null | undefined;
  invoiceNet?: number | null | undefined;
};

export type InvoiceEditInput = {
  allowPartialPayments?: boolean | null | undefined;
  allowPortelloAchPayments?: boolean | null | undefined;
  allowPortelloCreditCardPayments?: boolean | null | undefined;
  allowReviewRequest?: boolean | null | undefined;
  contractDisclaimer?: string | null | undefined;
  customFields?: Array<CustomFieldEditInput> | null | undefined;
  discount?: DiscountInput | null | undefined;
  dueDetails?: InvoiceDueDetails | null | undefined;
  invoiceNumber?: string | null | undefined;
  issuedDate?: string | null | undefined;
  message?: string | null | undefined;
  salespersonId?: string | null | undefined;
  subject?: string | null | undefined;
  taxRateId?: string | null | undefined;
};

export type InvoiceStatusTypeEnum =
  | 'AWAITING_PAYMENT'
  | 'BAD_DEBT'
  | 'DRAFT'
  | 'PAID'
  | 'PAST_DUE'
  | 'SENT_NOT_DUE';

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

export type InvoiceDetailsEditMutationVariables = Exact<{
  dueDetailsInput?: InvoiceDueDetails | null | undefined;
  invoiceNumber?: string | null | undefined;
  issuedDate?: string | null | undefined;
  invoiceId: string;
  customFields?: Array<CustomFieldEditInput> | CustomFieldEditInput | null | undefined;
  allowReviewRequest?: boolean | null | undefined;
  salespersonId?: string | null | undefined;
  subject?: string | null | undefined;
}>;


export type InvoiceDetailsEditMutation = { data: { invoice: { id: string, invoiceStatus: InvoiceStatusTypeEnum, allowReviewRequest: boolean, invoiceNumber: string, issuedDate: string | null, invoiceNet: number | null, dueDate: string | null, subject: string | null, salesperson: { id: string, name: { full: string } } | null, customFields: Array<
        | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
      > } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceEditClientMessageMutationVariables = Exact<{
  invoiceId: string;
  input: InvoiceEditInput;
}>;


export type InvoiceEditClientMessageMutation = { data: { invoice: { id: string, message: string | null, contractDisclaimer: string | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceEditPaymentSettingsMutationVariables = Exact<{
  allowPortelloAchPayments?: boolean | null | undefined;
  allowPortelloCreditCardPayments?: boolean | null | undefined;
  allowPartialPayments?: boolean | null | undefined;
  invoiceId: string;
}>;


export type InvoiceEditPaymentSettingsMutation = { data: { invoice: { id: string, paymentSettings: { allowPortelloAchPayments: boolean, allowPortelloCreditCardPayments: boolean, allowPartialPayments: boolean } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceEditDiscountDocument = TypedDocumentNode<InvoiceEditDiscountMutation, InvoiceEditDiscountMutationVariables>;
export type InvoiceEditTaxRateDocument = TypedDocumentNode<InvoiceEditTaxRateMutation, InvoiceEditTaxRateMutationVariables>;
export type InvoiceDetailsEditDocument = TypedDocumentNode<InvoiceDetailsEditMutation, InvoiceDetailsEditMutationVariables>;
export type InvoiceEditClientMessageDocument = TypedDocumentNode<InvoiceEditClientMessageMutation, InvoiceEditClientMessageMutationVariables>;
export type InvoiceEditPaymentSettingsDocument = TypedDocumentNode<InvoiceEditPaymentSettingsMutation, InvoiceEditPaymentSettingsMutationVariables>;