import { useIntl } from "react-intl";
import { messages } from "./messages";

export interface Validations {
	/** Called at every press. */
	clearValidations: () => void;
	/** How many more files may be attached, and what to say when it is none. */
	maxFiles?: { count: number; customErrorMessage?: string };
}

/** Whether a press may go on to the selection; if not, the person is told. */
export function useMayAttach(
	validations: Validations | undefined,
	onInputError: ((text: string) => void) | undefined,
) {
	const { formatMessage } = useIntl();
	return (): boolean => {
		validations?.clearValidations();
		const { maxFiles } = validations ?? {};
		if (!maxFiles || maxFiles.count > 0) return true;
		onInputError?.(maxFiles.customErrorMessage ?? formatMessage(messages.maxFileCountWarning));
		return false;
	};
}
