export { InvoiceActionsLoader as InvoiceActions } from "./InvoiceActionsLoader";
export { useInvoicePreviewQuery } from "./useInvoicePreviewQuery";
