export { QuoteCreateFieldPaths } from "./quoteCreateFields";
export {
	useInvoiceCustomFieldsDefaultValues,
	useJobCustomFieldsDefaultValues,
	useQuoteCustomFieldsDefaultValues,
} from "./watchers";
