import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { REQUEST_STATUS, SearchableWorkList } from "@/features/WorkList";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import type { EmptyStateProps } from "@/tessaline";
import { messages } from "./messages";

interface JobSearchProps {
	items: ListItemProps[];
	status: REQUEST_STATUS;
	error: LoadAndErrorProps["error"];
	refetch: () => Promise<unknown>;
	/** The text in the search field. */
	inputValue: string;
	handleChange: (text: string) => void;
	/** The text that the shown rows match. */
	searchTerm: string;
	performSearch: (text: string) => void;
}

/** The active jobs, the most recently changed first. */
export function JobSearch({ error, ...listProps }: JobSearchProps) {
	const { formatMessage } = useIntl();
	const deviceIsOnline = useIsDeviceOnline();
	const { items, status, searchTerm, refetch } = listProps;
	const header = formatMessage(messages.listHeader);

	function getEmptyState(): EmptyStateProps {
		if (status === REQUEST_STATUS.PENDING) return { description: "" };
		if (status === REQUEST_STATUS.REJECTED)
			return {
				icon: "alert",
				title: formatMessage(messages.errorTitle),
				description: formatMessage(messages.errorDescription),
				primaryAction: {
					label: formatMessage(messages.refreshButtonLabel),
					onPress: () => void refetch(),
				},
			};
		if (searchTerm) return { description: formatMessage(messages.noResults) };
		return {
			title: formatMessage(messages.noActiveJobsTitle),
			description: formatMessage(messages.noActiveJobsDescription),
		};
	}

	return (
		<>
			{/* Cached rows stay visible below the error. */}
			<LoadAndError error={items.length ? error : undefined} onRetry={refetch} />
			<SearchableWorkList
				{...listProps}
				deviceIsOnline={deviceIsOnline}
				workListLabel={header}
				inputSearchPlaceholder={formatMessage(messages.searchPlaceholder)}
				listHeader={
					items.length ? { listHeaderText: header, accessibilityLabel: header } : undefined
				}
				emptyContent={getEmptyState()}
			/>
		</>
	);
}
