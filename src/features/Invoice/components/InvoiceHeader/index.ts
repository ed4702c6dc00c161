export { InvoiceHeader } from "./InvoiceHeader";
