import { useCallback } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { messages } from "./messages";

interface Texts {
	savedBeforeTitle: MessageDescriptor;
	savedBeforeDescription: MessageDescriptor;
}

const defaultTexts: Texts = {
	savedBeforeTitle: messages.isAnother,
	savedBeforeDescription: messages.savedBefore,
};

/**
 * Tells the user that an earlier entry was saved, and asks whether this one is another. `name` is usually the client's.
 * A form that can't correct what was saved says so in its own texts.
 */
export function useAskIfOtherRecord({ savedBeforeTitle, savedBeforeDescription } = defaultTexts) {
	const { formatMessage } = useIntl();
	return useCallback(
		(name?: string | null): Promise<boolean> =>
			askForConfirmation({
				title: formatMessage(savedBeforeTitle),
				description: [name, formatMessage(savedBeforeDescription)].filter(Boolean).join("\n\n"),
				cancel: formatMessage(messages.sameOne),
				confirm: formatMessage(messages.anotherOne),
			}),
		[formatMessage, savedBeforeTitle, savedBeforeDescription],
	);
}
