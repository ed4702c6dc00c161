/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type InvoicesOfJobQueryVariables = Exact<{
  jobId: string;
  canViewPricing: boolean;
  visitId: string;
  isOfVisit: boolean;
}>;


export type InvoicesOfJobQuery = { visit?: { id: string, invoice: { id: string } | null } | null, job: { id: string, invoices: { nodes: Array<{ id: string }> }, progressInvoicingSchedule?: { id: string, scheduledInvoices: { nodes: Array<{ id: string, invoice: { id: string } | null }> } } | null } | null };
