export { InvoiceAmountsFragment } from "./documents";
export { type InvoicePermissions, useInvoicePermissions } from "./useInvoicePermissions";
export { useInvoiceProgressSchedule } from "./useInvoiceProgressSchedule";
export { type Invoice, useInvoiceQuery } from "./useInvoiceQuery";
export { useInvoiceRemoveTaxRateMutation } from "./useInvoiceRemoveTaxRateMutation";
