export {
	prefixIconTestId,
	prefixLabelTestId,
	suffixIconTestId,
	suffixLabelTestId,
} from "./Affixes";
export { ClearAction } from "./ClearAction";
export {
	commonInputStyles,
	createCommonInputTokens,
	getCommonInputStyles,
	useCommonInputStyles,
} from "./commonInputStyles";
export { INPUT_FIELD_WRAPPER_SPINNER_TEST_ID } from "./EndContent";
export { getLabelColor, getPlaceholderMode } from "./fieldLabel";
export * from "./InputFieldWrapper";
export * from "./types";
export { useShowClear } from "./useShowClear";
