export { InvoiceHeader } from "./InvoiceHeader";
export { useKnownInvoiceTitle } from "./useInvoiceTitle";
