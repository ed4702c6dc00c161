export { NameInputs } from "./NameInputs";
export { MAX_PRINTED, NO_SPECIAL_CHARS_OR_NUMBERS_REGEX } from "./names";
export { useNameInputsValidations } from "./useNameInputsValidations";
