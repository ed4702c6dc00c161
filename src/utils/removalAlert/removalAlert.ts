import type { IntlShape, MessageDescriptor } from "react-intl";
import { confirmationAlert } from "@/utils/confirmationAlert";
import { messages } from "./messages";

/**
 * Before a quote is changed: whoever has the client's signature on it is told that it goes, whatever else
 * there was to ask. Else `title` is asked where a confirmation is wanted.
 */
export async function removalAlert(
	formatMessage: IntlShape["formatMessage"],
	isSigned: boolean,
	needsConfirmation: boolean,
	title?: MessageDescriptor,
	message?: MessageDescriptor,
): Promise<boolean> {
	if (isSigned)
		return confirmationAlert(formatMessage, messages.editWarningTitle, messages.editWarningMessage);
	return needsConfirmation && title ? confirmationAlert(formatMessage, title, message) : true;
}
