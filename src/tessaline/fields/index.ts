export { createId } from "./createId";
export {
	ErrorMessageContext,
	type ErrorMessageContextValue,
	type ErrorMessageElement,
	ErrorMessageProvider,
	type ErrorMessageRegistration,
	useErrorMessageContext,
} from "./errorRegistry";
export {
	type InputAccessories,
	InputAccessoriesProvider,
	useInputAccessoriesContext,
} from "./inputAccessories";
export { mergeRules, type ValidationRules } from "./mergeRules";
export { TextElementContext, type TextElementProps } from "./textElement";
export { createTypedController, createTypedUseWatch } from "./typedForm";
export { useFieldValue } from "./useFieldValue";
export {
	type FormController,
	type FormControllerOptions,
	type FormFieldBinding,
	useFormController,
} from "./useFormController";
