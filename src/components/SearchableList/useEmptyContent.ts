import type { ComponentProps } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import type { EmptyState } from "@/tessaline";
import { messages } from "./messages";

interface EmptyContent {
	deviceIsOnline: boolean;
	error?: boolean;
	/** What is being searched, e.g. "clients". */
	searchObject?: string;
	searchTerm?: string;
}

/** The text for a searched list without rows. */
export function useEmptyContent({
	deviceIsOnline,
	error,
	searchObject,
	searchTerm: searchString,
}: EmptyContent): ComponentProps<typeof EmptyState> {
	const { formatMessage } = useIntl();
	// Without a text, it would look like an empty list.
	if (!deviceIsOnline)
		return { icon: "offline", description: formatMessage(commonMessages.listNeedsNetwork) };
	if (error) return { description: formatMessage(messages.inputSearchErrorMessage) };
	if (searchString && searchObject) {
		const values = { searchObject, searchString };
		return { description: formatMessage(messages.inputSearchNoObjectsMessage, values) };
	}
	if (searchString)
		return { description: formatMessage(messages.inputSearchNoResultsMessage, { searchString }) };
	return { description: formatMessage(messages.noResultsMessage) };
}
