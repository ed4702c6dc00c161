export {
	changedCustomFields,
	haveSameDisplay,
	updateFieldDefaults,
	withDisplayedOption,
} from "./compareCustomFields";
export type { CustomFieldConfiguration, CustomFieldValue } from "./types";
