import { useCallback } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";

interface Texts {
	savedBeforeTitle: MessageDescriptor;
	savedBeforeDescription: MessageDescriptor;
}

/** The `saveChanges` of a record that isn't corrected by itself: whoever changed it is told, and adds it there. */
export function useTellOfChanges({ savedBeforeTitle, savedBeforeDescription }: Texts) {
	const { formatMessage } = useIntl();
	return useCallback(
		async <Saved>(saved: Saved): Promise<Saved> => {
			alerts.alert(formatMessage(savedBeforeTitle), formatMessage(savedBeforeDescription));
			return saved;
		},
		[formatMessage, savedBeforeTitle, savedBeforeDescription],
	);
}
