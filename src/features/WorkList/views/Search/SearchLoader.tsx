import { useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useAuthorize } from "@/providers/Authorization";
import { CLICKED_SEARCH_RESULT, useRecordEvent } from "@/utils/analytics";
import { getStatusForWorkList } from "../../hooks/requestStatus";
import { useFormattedWorkListData } from "../../hooks/useFormattedWorkListData";
import { useSearchData } from "../../hooks/useSearchData";
import { nodesOf } from "../../hooks/workListNodes";
import { getSearchableTypes } from "../../visibleWorkLists";
import { WORK_LIST_QUERY_TYPES } from "../../workLists";
import { messages } from "./messages";
import { Search } from "./Search";
import { useActiveWorkList } from "./useActiveWorkList";
import { useSearchProfiling } from "./useSearchProfiling";

/** Clients and work of all types: the last changed ones, or the results of a search. */
export function SearchLoader() {
	const { formatMessage } = useIntl();
	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState("");
	const { listState, selectList } = useActiveWorkList(setInputValue);
	const { type, statusFilter } = listState;
	const { can } = useAuthorize();
	const { searchType, queryURL } = WORK_LIST_QUERY_TYPES[type];
	const searchTypes = useMemo(
		() => (type === "DEFAULT" ? getSearchableTypes(can) : searchType),
		[type, searchType, can],
	);
	const {
		data,
		loadingInitialContent,
		loading,
		error,
		refetch,
		refetchInPlace,
		nextPage,
		loadingNextPage,
	} = useSearchData({ searchTerm, searchTypes, statusFilter, query: queryURL });
	useScreenLoadProfiling({ loading: loadingInitialContent, data, error, trackRefetches: true });
	const profileSearch = useSearchProfiling(loadingInitialContent);
	useRefetchOnFocus({ refetch: refetchInPlace, hasResult: !loading });
	useRefetchAfterPause(refetchInPlace);
	const trackPressedResult = useRecordEvent({
		name: CLICKED_SEARCH_RESULT,
		sendToAmplitude: true,
		customAttributes: {
			selected_parent_object: type,
			selected_filter_name: statusFilter,
			// Only the length: users search for their clients' names.
			search_term: searchTerm.length || undefined,
			version: "2",
		},
	});
	/** Without the types that the user may not see. */
	const permittedData = useMemo(() => {
		if (!data) return undefined;
		const permittedTypes: readonly string[] = searchTypes;
		const nodes = nodesOf(data).filter(({ __typename }) =>
			permittedTypes.includes(__typename.toUpperCase()),
		);
		return { list: { nodes } };
	}, [data, searchTypes]);
	const items = useFormattedWorkListData(permittedData, { onPress: trackPressedResult });

	function performSearch(text: string): void {
		if (text === searchTerm) return;
		setSearchTerm(text);
		profileSearch();
	}
	return (
		<>
			<NavigationHeader title={formatMessage(messages.search)} withoutBackButton />
			<Search
				activeListState={listState}
				dispatch={selectList}
				items={items}
				handleInputSearchChange={setInputValue}
				inputValue={inputValue}
				performSearch={performSearch}
				searchTerm={searchTerm}
				refetch={refetch}
				status={getStatusForWorkList(loadingInitialContent, error)}
				fetchingMore={loadingNextPage}
				onFetchMore={nextPage}
			/>
		</>
	);
}
