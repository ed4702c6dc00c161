export { changedCustomFields, showTheSame, takeDefaults, withFirstOption } from "./takeDefaults";
export type { CustomFieldConfiguration, CustomFieldValue } from "./types";
