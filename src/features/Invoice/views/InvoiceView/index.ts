export { InvoiceViewLoader as InvoiceView } from "./InvoiceViewLoader";
