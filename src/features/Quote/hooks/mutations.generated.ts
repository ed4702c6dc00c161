/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierInput = {
  rate: number;
  type: CostModifierTypeEnum;
};

export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type CustomFieldAreaInput = {
  length?: number | null | undefined;
  width?: number | null | undefined;
};

export type CustomFieldLinkInput = {
  text?: string | null | undefined;
  url?: string | null | undefined;
};

/** What a form sends of one field: the value of its kind. */
export type CustomFieldValueInput = {
  customFieldConfigurationId: string;
  valueArea?: CustomFieldAreaInput | null | undefined;
  valueDropdown?: string | null | undefined;
  valueLink?: CustomFieldLinkInput | null | undefined;
  valueNumeric?: number | null | undefined;
  valueText?: string | null | undefined;
  valueTrueFalse?: boolean | null | undefined;
};

export type InvoiceCreateFromQuoteInput = {
  quoteId: string;
};

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type QuoteEditAttributes = {
  allowPortelloAchPayments?: boolean | null | undefined;
  allowPortelloCreditCardPayments?: boolean | null | undefined;
  contractDisclaimer?: string | null | undefined;
  customFields?: Array<CustomFieldValueInput> | null | undefined;
  deposit?: CostModifierInput | null | undefined;
  discount?: CostModifierInput | null | undefined;
  mandatoryPaymentMethodOnFile?: boolean | null | undefined;
  message?: string | null | undefined;
  salespersonId?: string | null | undefined;
  taxRateId?: string | null | undefined;
  title?: string | null | undefined;
};

export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type QuoteApproveMutationVariables = Exact<{
  quoteId: string;
  canViewPricing: boolean;
  canViewRequests: boolean;
  canViewJobs: boolean;
}>;


export type QuoteApproveMutation = { quoteApprove: { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, signature: { id: string } | null, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteArchiveMutationVariables = Exact<{
  quoteId: string;
  canViewPricing: boolean;
  canViewRequests: boolean;
  canViewJobs: boolean;
}>;


export type QuoteArchiveMutation = { quoteArchive: { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, signature: { id: string } | null, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteDeleteMutationVariables = Exact<{
  quoteId: string;
}>;


export type QuoteDeleteMutation = { data: { deletedQuote: { __typename: 'Quote', id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteEditMutationVariables = Exact<{
  quoteId: string;
  attributes: QuoteEditAttributes;
  canViewPricing: boolean;
  canViewRequests: boolean;
  canViewJobs: boolean;
}>;


export type QuoteEditMutation = { data: { quote: { title: string | null, message: string | null, contractDisclaimer: string | null, id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, salesperson: { id: string, name: { full: string } } | null, customFields: Array<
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
      >, signature: { id: string } | null, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteRemoveTaxRateMutationVariables = Exact<{
  quoteId: string;
  taxRateId: string;
}>;


export type QuoteRemoveTaxRateMutation = { data: { quote: { id: string, signature: { id: string } | null, taxDetails: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, amounts: { taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteEditPaymentSettingsMutationVariables = Exact<{
  allowPortelloAchPayments?: boolean | null | undefined;
  allowPortelloCreditCardPayments?: boolean | null | undefined;
  quoteId: string;
  mandatoryPaymentMethodOnFile?: boolean | null | undefined;
}>;


export type QuoteEditPaymentSettingsMutation = { data: { quote: { id: string, signature: { id: string } | null, paymentSettings: { allowPortelloAchPayments: boolean, allowPortelloCreditCardPayments: boolean, mandatoryPaymentMethodOnFile: boolean } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type InvoiceCreateFromQuoteMutationVariables = Exact<{
  input: InvoiceCreateFromQuoteInput;
}>;


export type InvoiceCreateFromQuoteMutation = { data: { invoice: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteApproveDocument = TypedDocumentNode<QuoteApproveMutation, QuoteApproveMutationVariables>;
export type QuoteArchiveDocument = TypedDocumentNode<QuoteArchiveMutation, QuoteArchiveMutationVariables>;
export type QuoteDeleteDocument = TypedDocumentNode<QuoteDeleteMutation, QuoteDeleteMutationVariables>;
export type QuoteEditDocument = TypedDocumentNode<QuoteEditMutation, QuoteEditMutationVariables>;
export type QuoteRemoveTaxRateDocument = TypedDocumentNode<QuoteRemoveTaxRateMutation, QuoteRemoveTaxRateMutationVariables>;
export type QuoteEditPaymentSettingsDocument = TypedDocumentNode<QuoteEditPaymentSettingsMutation, QuoteEditPaymentSettingsMutationVariables>;
export type InvoiceCreateFromQuoteDocument = TypedDocumentNode<InvoiceCreateFromQuoteMutation, InvoiceCreateFromQuoteMutationVariables>;