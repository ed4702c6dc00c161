export { getChangedAnswers, isSameAnswer } from "@/providers/FormSubmissionQueue/changedAnswers";
export {
	DEFAULT_ATTACHMENT_LIMIT,
	inputName,
} from "@/providers/FormSubmissionQueue/initialAnswers";
export { applyChanges, splitAnswers } from "@/providers/FormSubmissionQueue/mergeAnswers";
export type {
	CustomFormFields,
	FormSectionFields,
} from "@/providers/FormSubmissionQueue/questions";
export { getAnswers, getQuestionLabels } from "@/providers/FormSubmissionQueue/readForm";
export { CustomForm } from "./CustomForm";
export { FieldInput } from "./FieldInput/FieldInput";
export {
	FormRadioButtonGroup,
	RadioButtonGroup,
} from "./FieldInput/RadioButtonGroup";
export { RequestValidationContext } from "./FieldInput/RequestValidationContext";
export { CheckboxView } from "./FieldView/CheckboxView";
export { FieldView } from "./FieldView/FieldView";
export { FormItem } from "./FormItem";
export { FormSection } from "./FormSection";
export {
	countAnsweredRequiredQuestions,
	hasValidAttachments,
	ProgressStatus,
	progressStatus,
	requiredQuestionKeys,
} from "./progress/requiredQuestions";
export {
	JobFormStateEnum,
	useAsyncJobFormSubmissionsSplit,
	useJobFormState,
} from "./progress/useJobFormState";
export { useJobFormTracking } from "./progress/useJobFormTracking";
export { useSubmitDebounce } from "./useSubmitDebounce";
