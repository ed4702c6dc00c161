/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { useInvoicePreviewQuery } from "./components/InvoiceActions";
export { INVOICE_DELETE, useDeleteInvoice } from "./components/InvoiceActions/useDeleteInvoice";
export { PaymentCardWrapper } from "./components/InvoiceDetails/PaymentCardWrapper";
export { CUSTOM_DATE, toAccountDay } from "./components/InvoiceDetailsInputs/dates";
export { type Invoice, useInvoicePermissions, useInvoiceQuery } from "./hooks";
export { canCollectPayment, getPaidDate } from "./utils/invoiceAmounts";
export { CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY } from "./views/InvoiceCreate/clientReviewQuery";
export { buildInvoiceCreateInputFromFormState } from "./views/InvoiceCreate/createInput";
export { createInitialInvoice, getClientTaxRate } from "./views/InvoiceCreate/formState";
export { invoiceSaving } from "./views/InvoiceCreate/invoiceSaving";
export { usePayHandler } from "./views/InvoiceView/usePayHandler";
