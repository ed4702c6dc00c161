import { useNavigation } from "@react-navigation/native";
import { useEffect, useMemo, useReducer, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import {
	getActiveMainTabName,
	type ParamsOf,
	SEARCH_TAB_ROUTE,
	useParams,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { CLICKED_SEARCH_RESULT, useRecordEvent } from "@/utils/analytics";
import { nodesOf, useFormattedWorkListData } from "../../hooks/useFormattedWorkListData";
import { getStatusForWorkList, useSearchData } from "../../hooks/useSearchData";
import { initialWorkList, type WorkListAction, workListReducer } from "../../hooks/workListReducer";
import { isWorkListType, searchableFor, WORK_LIST_QUERY_TYPES } from "../../workLists";
import { messages } from "./messages";
import { Search } from "./Search";
import { useSearchProfiling } from "./useSearchProfiling";

/** Clients and work of all types: the last changed ones, or the results of a search. */
export function SearchLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const [listState, dispatch] = useReducer(workListReducer, initialWorkList);
	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState("");

	// Leaving the tab resets the type of list, unless the user has chosen it here.
	const isAskedFor = useRef(false);
	const choose = (action: WorkListAction) => {
		isAskedFor.current = false;
		dispatch(action);
	};
	useEffect(
		() =>
			// Not "blur", which is also sent when a form opens above the tabs.
			navigation.getParent()?.addListener("state" as never, () => {
				if (!isAskedFor.current || getActiveMainTabName() === SEARCH_TAB_ROUTE) return;
				isAskedFor.current = false;
				dispatch({ type: "setWorkListType", listType: initialWorkList.type });
			}),
		[navigation],
	);

	const {
		activeList: wanted,
		searchTerm: wantedTerm,
		statusFilter: wantedStatus,
	}: Partial<ParamsOf<"Search">> = useParams("Search");
	useEffect(() => {
		// An earlier search term would hide what a link leads to.
		if (wantedTerm || wanted) setInputValue(wantedTerm ?? "");
		if (isWorkListType(wanted)) {
			isAskedFor.current = true;
			dispatch({
				type: "setWorkListTypeAndStatusFilter",
				listType: wanted,
				statusFilter: wantedStatus,
			});
		}
		// Cleared once applied, so that the same link works again.
		if (wantedTerm || wanted || wantedStatus)
			navigation.setParams({
				searchTerm: undefined,
				activeList: undefined,
				statusFilter: undefined,
			} as never);
	}, [navigation, wanted, wantedTerm, wantedStatus]);

	const { type, statusFilter } = listState;
	const { can } = useAuthorize();
	const { searchType, queryURL } = WORK_LIST_QUERY_TYPES[type];
	const searchTypes = useMemo(
		() => (type === "DEFAULT" ? searchableFor(can) : searchType),
		[type, searchType, can],
	);
	const { data, loadingInitialContent, loading, error, refetch, ...pages } = useSearchData({
		searchTerm,
		searchTypes,
		statusFilter,
		query: queryURL,
	});
	useScreenLoadProfiling({ loading: loadingInitialContent, data, error, trackRefetches: true });
	const markSearch = useSearchProfiling(loadingInitialContent);
	useRefetchOnFocus({ refetch: pages.refetchInPlace, hasResult: !loading });
	useRefetchAfterPause(pages.refetchInPlace);
	const recordResult = useRecordEvent({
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
	const shown = useMemo(() => {
		const kinds: readonly string[] = searchTypes;
		const nodes = nodesOf(data).filter((node) => kinds.includes(node.__typename.toUpperCase()));
		return data && { list: { nodes } };
	}, [data, searchTypes]);
	const items = useFormattedWorkListData(shown, undefined, recordResult);

	const performSearch = (text: string) => {
		if (text === searchTerm) return;
		setSearchTerm(text);
		markSearch();
	};
	return (
		<>
			<NavigationHeader title={formatMessage(messages.search)} withoutBackButton />
			<Search
				activeListState={listState}
				dispatch={choose}
				items={items}
				handleInputSearchChange={setInputValue}
				inputValue={inputValue}
				performSearch={performSearch}
				searchTerm={searchTerm}
				refetch={refetch}
				status={getStatusForWorkList(loadingInitialContent, error)}
				fetchingMore={pages.loadingNextPage}
				onFetchMore={pages.nextPage}
			/>
		</>
	);
}
