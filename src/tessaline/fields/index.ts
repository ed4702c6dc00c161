export { createId } from "./createId";
export {
	ErrorMessageContext,
	type ErrorMessageElement,
	ErrorMessageProvider,
	useErrorMessageContext,
} from "./errorRegistry";
export { InputAccessoriesProvider, useInputAccessoriesContext } from "./inputAccessories";
export { mergeRules, type ValidationRules } from "./mergeRules";
export { TextElementContext, type TextElementProps } from "./textElement";
export { createTypedController, createTypedUseWatch } from "./typedForm";
export { useFieldValue } from "./useFieldValue";
export {
	type FormControllerOptions,
	type FormFieldBinding,
	isUnnamed,
	useFormController,
} from "./useFormController";
