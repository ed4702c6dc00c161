/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * Exists only for the type checker. Code that compares a status at runtime takes the enum from
 * "@/graphql/enums".
 */
export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

/**
 * The query takes no variables: a value of type never can't be supplied for a key.
 */
export type TodoCallToActionsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null callToActions still counts as an answer: useTodoCtaQuery reads it as an empty list, so no
 * prompt is due.
 */
export type TodoCallToActionsQuery = { callToActions: { nodes: Array<{ id: string, shouldShow: boolean }> } | null };

export type TodoItemsQueryVariables = Exact<{
  hasRequestsTodos: boolean;
  hasQuotesTodos: boolean;
  hasJobsTodos: boolean;
  hasInvoicesTodos: boolean;
  hasMissingBankAccount: boolean;
}>;


export type TodoItemsQuery = { clients: { totalCount: number }, briskoPaymentsMobileSignUpProgress?: { undepositedFundsAmount: string | null } | null, invoicesMetadata?: { statusCounts: { pastDue: number, awaitingPayment: number }, statusTotalSum: { pastDue: number, awaitingPayment: number } } | null, jobsMetadata?: { statusCounts: { actionRequired: number, requiresInvoicing: number }, statusTotalSum: { actionRequired: number, requiresInvoicing: number } } | null, quotesMetadata?: { statusCounts: { approved: number, changesRequested: number, converted: number }, statusTotalSum: { approved: number, changesRequested: number } } | null, quotes: { totalCount: number, nodes: Array<{ id: string, quoteStatus: QuoteStatusTypeEnum, client: { id: string, sampleData: boolean } }> }, requestsMetadata?: { statusCounts: { assessmentCompleted: number, new: number } } | null };

/**
 * Ties result and variables to the document, so that useQuery infers both.
 */
export type TodoCallToActionsDocument = TypedDocumentNode<TodoCallToActionsQuery, TodoCallToActionsQueryVariables>;
export type TodoItemsDocument = TypedDocumentNode<TodoItemsQuery, TodoItemsQueryVariables>;
