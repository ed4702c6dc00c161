import { useIntl } from "react-intl";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { messages } from "./messages";

/** What a running clock is for: "Visit (Dana Whitlock)" or "General". */
export function useEntryLabel() {
	const { formatMessage } = useIntl();
	return ({ visit }: MappedTimesheetEntry): string =>
		visit
			? formatMessage(messages.visitLabel, { clientName: visit.client.name })
			: formatMessage(messages.generalTimer);
}
