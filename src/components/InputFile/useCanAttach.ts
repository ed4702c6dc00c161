import { useIntl } from "react-intl";
import { messages } from "./messages";

export interface Validations {
	/** Called on every press. */
	clearValidations: () => void;
	/** How many more files can be attached, and the error if there are none left. */
	maxFiles?: { count: number; customErrorMessage?: string };
}

/** Returns a function that tells whether files may be selected, and shows an error if not. */
export function useCanAttach(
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
