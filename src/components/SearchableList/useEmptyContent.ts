import type { ComponentProps } from "react";
import { useIntl } from "react-intl";
import type { EmptyState } from "@/tessaline";
import { messages } from "./messages";

interface EmptyContent {
	deviceIsOnline: boolean;
	error?: boolean;
	/** What is searched: "clients". */
	searchObject?: string;
	searchTerm?: string;
}

/** What a searched list says when it has no rows. */
export function useEmptyContent({
	deviceIsOnline,
	error,
	searchObject,
	searchTerm: searchString,
}: EmptyContent): ComponentProps<typeof EmptyState> {
	const { formatMessage } = useIntl();
	// An empty screen would look like an empty list.
	if (!deviceIsOnline)
		return { icon: "offline", description: formatMessage(messages.needsNetwork) };
	if (error) return { description: formatMessage(messages.inputSearchErrorMessage) };
	if (searchString && searchObject) {
		const values = { searchObject, searchString };
		return { description: formatMessage(messages.inputSearchNoObjectsMessage, values) };
	}
	if (searchString)
		return { description: formatMessage(messages.inputSearchNoResultsMessage, { searchString }) };
	return { description: formatMessage(messages.noResultsMessage) };
}
