export { changedCustomFields, showTheSame, takeDefaults } from "./takeDefaults";
export type { CustomFieldConfiguration, CustomFieldValue } from "./types";
