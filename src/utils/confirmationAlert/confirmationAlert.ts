import type { IntlShape, MessageDescriptor } from "react-intl";
import { askWhether } from "./askWhether";
import { messages } from "./messages";

/** Asks with the usual two buttons, "Cancel" and "Confirm". */
export const confirmationAlert = (
	formatMessage: IntlShape["formatMessage"],
	title: MessageDescriptor,
	message?: MessageDescriptor,
): Promise<boolean> =>
	askWhether({
		title: formatMessage(title),
		description: message && formatMessage(message),
		cancel: formatMessage(messages.editCancelButton),
		confirm: formatMessage(messages.editConfirmButton),
	});
