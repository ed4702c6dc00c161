export { CUSTOM_DATE, DATE_SENT, readDays, toAccountDay, toSentDate } from "./dates";
export { InvoiceDetailsInputsCard } from "./InvoiceDetailsInputsCard";
export {
	InputInvoiceNumber,
	SelectIssuedDate,
	SelectPaymentDue,
	useDerivedInvoiceDetailsState,
} from "./inputs";
export { logReviewRequestToggleChangeOnSave } from "./logReviewRequestToggleChangeOnSave";
