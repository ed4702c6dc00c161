export { CustomFieldDisplay } from "./CustomFieldDisplay";
export { CustomFieldEdit, type CustomFieldEditProps } from "./CustomFieldEdit";
export { CustomFieldFormField, CustomFieldInput } from "./CustomFieldFormField";
export {
	buildInitialCustomFieldArrayFromDefaults,
	type CustomFieldAttributes,
	type CustomFieldBlueprint,
	customFieldCreateAttributes,
	customFieldEditAttributes,
} from "./customFieldAttributes";
export {
	QuoteCreateFieldPaths,
	useInvoiceCustomFieldsDefaultValues,
	useJobCustomFieldsDefaultValues,
	useQuoteCustomFieldsDefaultValues,
} from "./defaults";
export { type CustomFieldGroup, groupCustomFields } from "./groupCustomFields";
export { isFilledIn } from "./isFilledIn";
export { MarketplaceAppHeader } from "./MarketplaceAppHeader";
export { changedCustomFields, takeDefaults, withFirstOptions } from "./takeDefaults";
export type { CustomFieldConfiguration, CustomFieldValue } from "./types";
