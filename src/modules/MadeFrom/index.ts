export { findInvoiceOfQuote, findQuoteInvoices } from "./findQuoteInvoices";
export {
	type MadeRecord,
	type SourceState,
	toMadeInvoice,
} from "./sourceState";
export { useAlertAboutJob } from "./useAlertAboutJob";
export { useConfirmDuplicate } from "./useConfirmDuplicate";
export { useCreateFromSourceOnce, useSaveFromSourceOnce } from "./useCreateFromSourceOnce";
export { useDuplicateCheck } from "./useDuplicateCheck";
export { useOpenNewInvoice } from "./useOpenNewInvoice";
export { type SeenState, useSourceState } from "./useSourceState";
