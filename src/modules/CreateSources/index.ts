export { useCreateRights } from "./useCreateRights";
export { type QuotePermissions, useQuotePermissions } from "./useQuotePermissions";
export {
	QUOTE_TEMPLATES_COUNT,
	useQuoteTemplateListNavigation,
} from "./useQuoteTemplateListNavigation";
