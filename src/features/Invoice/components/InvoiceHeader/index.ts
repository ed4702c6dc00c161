export { InvoiceHeader } from "./InvoiceHeader";
export { useCachedInvoiceTitle } from "./useInvoiceTitle";
