import { type Key, type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	type FilterOptions,
	FilterSearchInput,
	type SearchField,
} from "@/components/FilterSearchInput";
import { List, type ListProps } from "@/components/List";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";
import { useEmptyContent } from "./useEmptyContent";

/** From this offset on, a list counts as scrolled. */
const VERTICAL_SCROLL_THRESHOLD = 20;

interface SearchableListProps {
	search: SearchField;
	list: ListProps;
	/** With a new key, the list starts at its top. */
	listKey?: Key;
	/** Shown below the search field. */
	subHeader?: ReactNode;
	/** Shown above the list. */
	actionButton?: ReactNode;
	listHeaderChild?: ReactNode;
	hasError?: boolean;
	filterOptions?: FilterOptions;
}

/** A search field above a list. */
export function SearchableList({
	search,
	list,
	listKey,
	subHeader,
	actionButton,
	listHeaderChild,
	hasError,
	filterOptions,
}: SearchableListProps) {
	const styles = useStyles();
	const deviceIsOnline = useIsDeviceOnline();
	const { searchTerm } = search;
	const { formatMessage } = useIntl();
	const defaultContent = useEmptyContent({ deviceIsOnline, error: hasError, searchTerm });
	const emptyContent = list.emptyContent ?? defaultContent;
	const canRetry =
		hasError && deviceIsOnline && list.onRefresh && !list.emptyContent?.primaryAction;
	const [isScrolled, setIsScrolled] = useState(false);
	return (
		<View style={styles.screen}>
			<FilterSearchInput search={search} subHeader={subHeader} filterOptions={filterOptions} />
			{actionButton ? (
				<View style={[styles.action, (isScrolled || searchTerm) && styles.actionAboveRows]}>
					{actionButton}
				</View>
			) : null}
			{listHeaderChild}
			<List
				key={listKey}
				{...list}
				emptyContent={
					canRetry
						? {
								...emptyContent,
								primaryAction: {
									label: formatMessage(messages.tryAgain),
									onPress: () => list.onRefresh?.(),
								},
							}
						: emptyContent
				}
				onScroll={(event) => {
					setIsScrolled(event.nativeEvent.contentOffset.y > VERTICAL_SCROLL_THRESHOLD);
					list.onScroll?.(event);
				}}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	action: {
		paddingHorizontal: tokens["space-base"],
		paddingTop: tokens["space-base"],
		paddingBottom: tokens["space-smallest"],
	},
	actionAboveRows: { paddingBottom: tokens["space-base"] },
}));
