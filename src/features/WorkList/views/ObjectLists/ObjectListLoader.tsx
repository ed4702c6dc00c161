import { type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { SearchableWorkList } from "../../components/SearchableWorkList";
import { useEmptyWorkList } from "../../hooks/useEmptyWorkList";
import { useFormattedWorkListData } from "../../hooks/useFormattedWorkListData";
import { getStatusForWorkList, REQUEST_STATUS, useSearchData } from "../../hooks/useSearchData";
import { WORK_LIST_QUERY_TYPES, type WorkListType } from "../../workLists";

interface ObjectListLoaderProps {
	type: Exclude<WorkListType, "DEFAULT">;
	/** Stands above the search field. */
	notice?: ReactNode;
}

/** The first screen of a tab that holds one kind of object. */
export function ObjectListLoader({ type, notice }: ObjectListLoaderProps) {
	const { formatMessage } = useIntl();
	const deviceIsOnline = useIsDeviceOnline();
	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState("");
	const { searchType, queryURL, label, labelMessage } = WORK_LIST_QUERY_TYPES[type];
	const { data, loadingInitialContent, error, refetch } = useSearchData({
		searchTerm,
		searchTypes: searchType,
		query: queryURL,
	});
	const status = getStatusForWorkList(loadingInitialContent, error);
	useRefetchOnFocus({ refetch, hasResult: status === REQUEST_STATUS.IDLE });
	const items = useFormattedWorkListData(data);
	const emptyContent = useEmptyWorkList({
		type,
		deviceIsOnline,
		error: status === REQUEST_STATUS.REJECTED,
		searchTerm,
	});
	return (
		<View style={styles.screen}>
			<NavigationHeader title={formatMessage(labelMessage)} withoutBackButton />
			{notice}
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
			/>
		</View>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
