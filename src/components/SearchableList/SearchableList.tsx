/*
 * Puts a search field above a list and decides what the list shows when it has no rows. Content
 * for that case comes from the caller's `list` or else from `useEmptyContent`. After an error, a
 * button to try again may be added to it. The search term is part of the list's key, so each new
 * term mounts a fresh list.
 */
import type { Key, ReactNode } from "react";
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

interface SearchableListProps {
	search: SearchField;
	list: ListProps;
	/** With a new key, the list starts at its top, as it does after another search. */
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
	listKey = "",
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
	// A hook can't be called conditionally, so the default is worked out even if the list brings
	// its own content. No `searchObject` is passed, so a search without results gets the general
	// message.
	const defaultContent = useEmptyContent({ deviceIsOnline, error: hasError, searchTerm });
	const emptyContent = list.emptyContent ?? defaultContent;
	// Trying again makes sense only after an error, with a connection and a way to refresh. An
	// action that the caller has set isn't replaced.
	const canRetry =
		hasError && deviceIsOnline && list.onRefresh && !list.emptyContent?.primaryAction;
	// In the list below, `emptyContent` follows the spread of `list`; in the other order, the
	// caller's value would overwrite the one with the button.
	return (
		<View style={styles.screen}>
			<FilterSearchInput search={search} subHeader={subHeader} filterOptions={filterOptions} />
			{actionButton ? <View style={styles.action}>{actionButton}</View> : null}
			{listHeaderChild}
			<List
				key={`${searchTerm} ${listKey}`}
				{...list}
				emptyContent={
					canRetry
						? {
								...emptyContent,
								primaryAction: {
									label: formatMessage(messages.tryAgain),
									// Wrapped so that `onRefresh` gets no arguments from the
									// press.
									onPress: () => list.onRefresh?.(),
								},
							}
						: emptyContent
				}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	action: { padding: tokens["space-base"] },
}));
