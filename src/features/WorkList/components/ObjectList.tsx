import { useState } from "react";
import { ErrorBanner } from "@/components/LoadAndError";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { getStatusForWorkList, REQUEST_STATUS } from "../hooks/requestStatus";
import { useEmptyWorkList } from "../hooks/useEmptyWorkList";
import { useFormattedWorkListData } from "../hooks/useFormattedWorkListData";
import { useSearchData } from "../hooks/useSearchData";
import { WORK_LIST_QUERY_TYPES, type WorkListType } from "../workLists";
import { SearchableWorkList } from "./SearchableWorkList";

interface ObjectListProps {
	type: Exclude<WorkListType, "DEFAULT">;
	/** How to create the first record, if not as in all lists of this type. */
	create?: { label?: string; onPress: () => void };
}

/** All records of one type, to scroll through and to search; refetched whenever the user returns. */
export function ObjectList({ type, create }: ObjectListProps) {
	const deviceIsOnline = useIsDeviceOnline();
	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState("");
	const listsSales = type === "POS_PAYMENTS";
	const { searchType, queryURL, label } = WORK_LIST_QUERY_TYPES[type];
	const {
		data,
		loadingInitialContent,
		loading,
		error,
		refetch,
		refetchInPlace,
		nextPage,
		loadingNextPage,
	} = useSearchData({
		searchTerm,
		searchTypes: searchType,
		query: queryURL,
		withPayments: listsSales,
	});
	const status = getStatusForWorkList(loadingInitialContent, error);
	useRefetchOnFocus({ refetch: refetchInPlace, hasResult: !loading });
	useRefetchAfterPause(refetchInPlace);
	const items = useFormattedWorkListData(data, { showCents: listsSales });
	const emptyContent = useEmptyWorkList({
		type,
		deviceIsOnline,
		error: status === REQUEST_STATUS.REJECTED,
		searchTerm,
		create,
	});
	return (
		<>
			{/* Without rows, the list shows the error. */}
			{items.length > 0 ? <ErrorBanner error={error} hasData /> : null}
			<SearchableWorkList
				deviceIsOnline={deviceIsOnline}
				status={status}
				items={items}
				refetch={refetch}
				inputValue={inputValue}
				handleChange={setInputValue}
				searchTerm={searchTerm}
				performSearch={setSearchTerm}
				workListLabel={label}
				emptyContent={emptyContent}
				fetchingMore={loadingNextPage}
				onFetchMore={nextPage}
			/>
		</>
	);
}
