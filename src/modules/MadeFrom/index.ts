export { findInvoiceOfQuote, findQuoteInvoices } from "./findQuoteInvoices";
export {
	type MadeRecord,
	type SourceState,
	toMadeInvoice,
} from "./sourceState";
export { useAlertAboutJob } from "./useAlertAboutJob";
export { useConfirmDuplicate } from "./useConfirmDuplicate";
export {
	useCreateFromSourceOnce,
	useDuplicateCheck,
	useSaveFromSourceOnce,
} from "./useCreateFromSourceOnce";
export { useOpenNewInvoice } from "./useOpenNewInvoice";
export { type SeenState, useSourceState } from "./useSourceState";
