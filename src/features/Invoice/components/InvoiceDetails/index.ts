export { InvoiceDetailsCard } from "./InvoiceDetailsCard";
export { PaymentCardWrapper } from "./PaymentCardWrapper";
