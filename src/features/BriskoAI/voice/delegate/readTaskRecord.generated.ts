/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * Each flag switches one field of the query on. readTaskRecord derives them from a single type, so
 * at most one is true.
 */
export type AssistantTaskRecordQueryVariables = Exact<{
  id: string;
  isClient: boolean;
  isInvoice: boolean;
  isJob: boolean;
  isQuote: boolean;
  isRequest: boolean;
  isTask: boolean;
  isVisit: boolean;
}>;


/**
 * A field is absent if its flag was false, and null if it was asked for but has no record. The
 * number is a string for invoices and quotes but a numeric value for jobs, and a task may have no
 * client, which is why readTaskRecord converts the values to text and reads the name with optional
 * chaining.
 */
export type AssistantTaskRecordQuery = { client?: { id: string, name: string } | null, invoice?: { id: string, invoiceNumber: string, client: { id: string, name: string } } | null, job?: { id: string, jobNumber: number, title: string | null, client: { id: string, name: string } } | null, quote?: { id: string, quoteNumber: string, title: string | null, client: { id: string, name: string } } | null, request?: { id: string, title: string | null, client: { id: string, name: string } } | null, task?: { id: string, title: string | null, client: { id: string, name: string } | null } | null, visit?: { id: string, title: string | null, client: { id: string, name: string } } | null };

export type AssistantTaskRecordDocument = TypedDocumentNode<AssistantTaskRecordQuery, AssistantTaskRecordQueryVariables>;
