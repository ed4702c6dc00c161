export { NameInputs } from "./NameInputs";
export { MAX_NAME_ON_CARD_LENGTH, NO_SPECIAL_CHARS_OR_NUMBERS_REGEX } from "./nameOnCard";
export { useNameInputsValidations } from "./useNameInputsValidations";
