export { createId } from "./createId";
export {
	ErrorMessageContext,
	type ErrorMessageElement,
	ErrorMessageProvider,
	useErrorMessageContext,
} from "./errorMessages";
export { InputAccessoriesProvider, useInputAccessoriesContext } from "./inputAccessories";
export { mergeRules, type ValidationRules } from "./mergeRules";
export { TextElementContext } from "./textElement";
export { createTypedController, createTypedUseSetField, createTypedUseWatch } from "./typedForm";
export { useFieldValue } from "./useFieldValue";
export {
	type FormFieldBinding,
	isGeneratedName,
	useFormController,
} from "./useFormController";
