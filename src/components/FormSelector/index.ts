export type { NamedForm } from "./FormSelector";
export { FormSelectorLoader } from "./FormSelectorLoader";
