export { InvoiceAmountsFragment } from "./documents";
export { type InvoicePermissions, useInvoicePermissions } from "./useInvoicePermissions";
export { useInvoiceProgressSchedule } from "./useInvoiceProgressSchedule";
export { type Invoice, useFreshInvoice, useInvoiceQuery } from "./useInvoiceQuery";
export { useInvoiceRemoveTaxRateMutation } from "./useInvoiceRemoveTaxRateMutation";
