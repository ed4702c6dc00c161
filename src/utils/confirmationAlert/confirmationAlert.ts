import type { IntlShape, MessageDescriptor } from "react-intl";
import { askForConfirmation } from "./askForConfirmation";
import { messages } from "./messages";

/** Asks with the usual two buttons, "Cancel" and "Confirm". */
export const confirmationAlert = (
	formatMessage: IntlShape["formatMessage"],
	title: MessageDescriptor,
	message?: MessageDescriptor,
): Promise<boolean> =>
	askForConfirmation({
		title: formatMessage(title),
		description: message && formatMessage(message),
		cancel: formatMessage(messages.editCancelButton),
		confirm: formatMessage(messages.editConfirmButton),
	});
