export { CUSTOM_DATE, DATE_SENT, parseInvoiceNet, toAccountDay, toSubmittedDate } from "./dates";
export { InvoiceDetailsInputsCard } from "./InvoiceDetailsInputsCard";
export {
	InputInvoiceNumber,
	SelectIssuedDate,
	SelectPaymentDue,
	useDerivedInvoiceDetailsState,
} from "./inputs";
export { logReviewRequestToggleChangeOnSave } from "./logReviewRequestToggleChangeOnSave";
