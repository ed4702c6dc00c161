import type { IntlShape, MessageDescriptor } from "react-intl";
import { confirmationAlert } from "@/utils/confirmationAlert";
import { messages } from "./messages";

/**
 * Asks before a quote is changed. If the client has signed the quote, the question is always whether to remove the
 * signature. Otherwise `title` is asked, if a confirmation is needed. `isSigned` is undefined for what nobody signs.
 */
export async function removalAlert(
	formatMessage: IntlShape["formatMessage"],
	isSigned: (() => Promise<boolean>) | undefined,
	needsConfirmation: boolean,
	title?: MessageDescriptor,
	message?: MessageDescriptor,
): Promise<boolean> {
	const hasSignature = await isSigned?.();
	if (hasSignature)
		return confirmationAlert(formatMessage, messages.editWarningTitle, messages.editWarningMessage);
	if (!needsConfirmation || !title) return true;
	return confirmationAlert(formatMessage, title, message);
}

/** Before a change that removes the client's signature. Asks only if the quote is signed. */
export const confirmSignatureRemoval = (
	formatMessage: IntlShape["formatMessage"],
	isSigned: (() => Promise<boolean>) | undefined,
): Promise<boolean> => removalAlert(formatMessage, isSigned, false);
