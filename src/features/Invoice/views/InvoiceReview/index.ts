export { InvoiceReview } from "./InvoiceReview";
