import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import type { ListItemProps, ListProps } from "@/components/List";
import { SearchableList } from "@/components/SearchableList";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { buildThemedStyles } from "@/tessaline";
import { REQUEST_STATUS } from "../hooks/requestStatus";
import { messages } from "../messages";
import { WORK_LIST_QUERY_TYPES } from "../workLists";

interface SearchableWorkListProps
	extends Pick<ListProps, "listHeader" | "emptyContent" | "fetchingMore" | "onFetchMore"> {
	deviceIsOnline: boolean;
	status: REQUEST_STATUS;
	items: ListItemProps[];
	refetch: () => unknown;
	/** The search field's text. */
	inputValue: string;
	/** Called with every change of the field. */
	handleChange: (text: string) => void;
	/** The term that the rows were searched for. */
	searchTerm: string;
	/** Called with the field's text, once typing has paused. */
	performSearch: (text: string) => void;
	/** What the list holds, e.g. "clients". */
	workListLabel: string;
	/** Another key begins at the list's top. */
	workListKey?: string;
	inputSearchPlaceholder?: string;
	subHeader?: ReactNode;
	actionButton?: ReactNode;
	searchInputAutoFocus?: boolean;
}

const workListLabels: readonly string[] = Object.values(WORK_LIST_QUERY_TYPES)
	.map(({ label }) => label)
	.filter(Boolean);

/** The heading of a work list without a search. */
export function useSearchableWorkListHeader(
	displayLabel: string,
	searchTerm: string,
): ListProps["listHeader"] {
	const { formatMessage } = useIntl();
	if (searchTerm || !workListLabels.includes(displayLabel)) return undefined;
	const heading = formatMessage(messages.recentActiveListLabel, { displayLabel });
	return { listHeaderText: heading, accessibilityLabel: heading };
}

/** A search field above a list of clients or work. Offline it neither loads nor fails. */
export function SearchableWorkList({
	deviceIsOnline,
	status,
	items,
	refetch,
	inputValue,
	handleChange,
	searchTerm,
	performSearch,
	workListLabel,
	workListKey,
	inputSearchPlaceholder,
	listHeader,
	emptyContent,
	subHeader,
	actionButton,
	searchInputAutoFocus = false,
	fetchingMore,
	onFetchMore,
}: SearchableWorkListProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const defaultHeader = useSearchableWorkListHeader(workListLabel, searchTerm);
	// On iOS the list can be pulled at any time.
	const pullToRefresh = usePullToRefresh(async () => {
		if (deviceIsOnline) await refetch();
	});
	const listName = searchTerm
		? formatMessage(messages.searchResultListA11YLabel)
		: formatMessage(messages.workListLabel, { displayLabel: workListLabel });
	return (
		<SearchableList
			search={{
				searchTerm,
				placeholder:
					inputSearchPlaceholder ??
					formatMessage(messages.searchPlaceholder, { type: workListLabel }),
				value: inputValue,
				onChange: handleChange,
				onDebouncedChange: performSearch,
				prefix: { icon: "search" },
				autoFocus: searchInputAutoFocus,
			}}
			listKey={workListKey}
			list={{
				accessibilityLabel: listName,
				accessibilityHint: listName,
				items,
				emptyContent,
				fetchingMore,
				onFetchMore,
				contentContainerStyle: styles.rows,
				listHeader: listHeader ?? defaultHeader,
				...pullToRefresh,
				canRefresh: deviceIsOnline,
				loading: deviceIsOnline && status === REQUEST_STATUS.PENDING,
			}}
			hasError={deviceIsOnline && status === REQUEST_STATUS.REJECTED}
			actionButton={actionButton}
			subHeader={subHeader}
		/>
	);
}

const useStyles = buildThemedStyles(() => ({
	// Leaves room for the "+" below the last row.
	rows: { paddingBottom: QUICK_CREATE_SAFE_AREA },
}));
