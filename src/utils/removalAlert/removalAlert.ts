import type { IntlShape, MessageDescriptor } from "react-intl";
import { alerts } from "@/platform/alerts";
import { messages } from "./messages";

type FormatMessage = IntlShape["formatMessage"];

/** Asks, and answers whether to go on. */
export const confirmationAlert = (
	formatMessage: FormatMessage,
	title: MessageDescriptor,
	message?: MessageDescriptor,
): Promise<boolean> =>
	new Promise((answer) =>
		alerts.alert(formatMessage(title), message && formatMessage(message), [
			{
				text: formatMessage(messages.editCancelButton),
				style: "cancel",
				onPress: () => answer(false),
			},
			{
				text: formatMessage(messages.editConfirmButton),
				style: "default",
				onPress: () => answer(true),
			},
		]),
	);

/**
 * Before a quote is changed: whoever has the client's signature on it is told that it goes, whatever else
 * there was to ask. Else `title` is asked where a confirmation is wanted.
 */
export async function removalAlert(
	formatMessage: FormatMessage,
	isSigned: boolean,
	needsConfirmation: boolean,
	title?: MessageDescriptor,
	message?: MessageDescriptor,
): Promise<boolean> {
	if (isSigned)
		return confirmationAlert(formatMessage, messages.editWarningTitle, messages.editWarningMessage);
	return needsConfirmation && title ? confirmationAlert(formatMessage, title, message) : true;
}
