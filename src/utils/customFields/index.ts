export { changedCustomFields, takeDefaults, withFirstOptions } from "./takeDefaults";
export type { CustomFieldConfiguration, CustomFieldValue } from "./types";
