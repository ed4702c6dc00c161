import type { Dispatch } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps, ListProps } from "@/components/List";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { useOnMount } from "@/tessaline";
import { Analytics } from "@/utils/analytics";
import { FilterableWorkListChips } from "../../components/FilterableWorkListChips";
import { SearchableWorkList } from "../../components/SearchableWorkList";
import { formatStatusFilter } from "../../hooks/formatStatusFilter";
import { REQUEST_STATUS } from "../../hooks/requestStatus";
import { useEmptyWorkList } from "../../hooks/useEmptyWorkList";
import type { WorkListAction, WorkListState } from "../../hooks/workListReducer";
import { messages as listMessages } from "../../messages";
import { WORK_LIST_QUERY_TYPES, type WorkList } from "../../workLists";
import { messages } from "./messages";

interface SearchProps extends Pick<ListProps, "fetchingMore" | "onFetchMore"> {
	activeListState: WorkListState;
	dispatch: Dispatch<WorkListAction>;
	items: ListItemProps[];
	handleInputSearchChange: (text: string) => void;
	inputValue: string;
	performSearch: (text: string) => void;
	searchTerm: string;
	refetch: () => unknown;
	status: REQUEST_STATUS;
}

export function Search({
	activeListState,
	dispatch,
	handleInputSearchChange,
	...listProps
}: SearchProps) {
	const { formatMessage } = useIntl();
	const deviceIsOnline = useIsDeviceOnline();
	const { type, statusFilter } = activeListState;
	const { label, searchPlaceholderMessage, statusFilters }: WorkList = WORK_LIST_QUERY_TYPES[type];
	useOnMount(() => void Analytics.trackIntercomEvent("viewed_search_page(mobile)"));

	const emptyContent = useEmptyWorkList({
		type,
		statusFilter,
		deviceIsOnline,
		error: listProps.status === REQUEST_STATUS.REJECTED,
		searchTerm: listProps.searchTerm,
	});

	function getHeading(): string | undefined {
		if (type === "DEFAULT") return formatMessage(messages.recentlyActiveListLabel);
		const selectedFilter = statusFilters.find((filter) => filter.type === statusFilter);
		if (!selectedFilter) return undefined;
		return formatMessage(listMessages.statusListLabel, {
			status: formatStatusFilter(selectedFilter, formatMessage),
		});
	}
	const heading = getHeading();
	const searchedRecords = searchPlaceholderMessage
		? formatMessage(searchPlaceholderMessage)
		: label;
	return (
		<SearchableWorkList
			{...listProps}
			deviceIsOnline={deviceIsOnline}
			workListKey={`${type} ${statusFilter}`}
			workListLabel={label}
			inputSearchPlaceholder={formatMessage(listMessages.searchPlaceholder, {
				type: searchedRecords,
			})}
			handleChange={handleInputSearchChange}
			listHeader={heading ? { listHeaderText: heading, accessibilityLabel: heading } : undefined}
			emptyContent={emptyContent}
			subHeader={<FilterableWorkListChips listState={activeListState} onPress={dispatch} />}
		/>
	);
}
