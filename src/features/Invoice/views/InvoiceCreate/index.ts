export { InvoiceCreateLoader as InvoiceCreate } from "./InvoiceCreateLoader";
