export { CUSTOM_DATE, DATE_SENT, parseInvoiceNet, toAccountDay, toSubmittedDate } from "./dates";
export { InputInvoiceNumber } from "./InputInvoiceNumber";
export { InvoiceDetailsInputsCard } from "./InvoiceDetailsInputsCard";
export { logReviewRequestToggleChangeOnSave } from "./logReviewRequestToggleChangeOnSave";
export { SelectIssuedDate } from "./SelectIssuedDate";
export { SelectPaymentDue } from "./SelectPaymentDue";
export { useDerivedInvoiceDetailsState } from "./useDerivedInvoiceDetailsState";
