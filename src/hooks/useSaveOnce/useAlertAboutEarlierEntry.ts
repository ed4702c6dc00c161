import { useCallback } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { messages } from "./messages";

/** Tells the user that an earlier entry was saved after all. `name` is usually the client's. */
export function useAlertAboutEarlierEntry() {
	const { formatMessage } = useIntl();
	return useCallback(
		(name?: string | null) => alerts.alert(formatMessage(messages.savedBefore), name ?? undefined),
		[formatMessage],
	);
}
