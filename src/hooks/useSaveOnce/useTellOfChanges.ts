import { useCallback } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";

interface Texts {
	savedBeforeTitle: MessageDescriptor;
	savedBeforeDescription: MessageDescriptor;
}

/** A `saveChanges` that changes nothing, but asks the user to make the correction in the saved record. */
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
