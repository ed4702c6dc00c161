export { createId } from "./createId";
export {
	ErrorMessageContext,
	type ErrorMessageElement,
	ErrorMessageProvider,
	useErrorMessageContext,
} from "./errorRegistry";
export { InputAccessoriesProvider, useInputAccessoriesContext } from "./inputAccessories";
export { mergeRules, type ValidationRules } from "./mergeRules";
export { TextElementContext } from "./textElement";
export { createTypedController, createTypedUseWatch, createTypedUseWrite } from "./typedForm";
export { useFieldValue } from "./useFieldValue";
export {
	type FormFieldBinding,
	isUnnamed,
	useFormController,
} from "./useFormController";
