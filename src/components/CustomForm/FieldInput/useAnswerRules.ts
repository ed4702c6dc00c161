import { useContext } from "react";
import { useIntl } from "react-intl";
import { usePciRule } from "@/utils/pciCompliance";
import { isAnswered } from "../progress/requiredQuestions";
import { messages } from "./messages";
import { RequestValidationContext } from "./RequestValidationContext";

/** Whether an empty answer blocks the save. Job forms can always be saved unfinished. */
export function useMustStayAnswered(isRequired: boolean): boolean {
	const { isEdit, isExternal } = useContext(RequestValidationContext);
	return isRequired && isEdit && isExternal;
}

/** The validation rules for an answer. */
export function useAnswerRules(name: string, isRequired: boolean, requiresPCIValidation = false) {
	const { formatMessage } = useIntl();
	const pciRule = usePciRule();
	const mustStayAnswered = useMustStayAnswered(isRequired);
	return {
		validate: {
			...(requiresPCIValidation && pciRule.validate),
			...(mustStayAnswered && {
				required: (value: unknown) =>
					isAnswered(name, value) || formatMessage(messages.requiredFieldPlaceholder),
			}),
		},
	};
}
