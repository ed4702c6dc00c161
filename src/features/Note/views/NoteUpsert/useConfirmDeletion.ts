import { useIntl } from "react-intl";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { messages } from "./messages";

/** Asks whether to delete a note. */
export function useConfirmDeletion(): () => Promise<boolean> {
	const { formatMessage } = useIntl();
	return () =>
		askForConfirmation({
			title: formatMessage(messages.deleteConfirmationTitleLabel),
			description: formatMessage(messages.deleteConfirmationDescriptionLabel),
			cancel: formatMessage(messages.cancelAlertOption),
			confirm: formatMessage(messages.confirmDeleteAlertOption),
			isDestructive: true,
		});
}
