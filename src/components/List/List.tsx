import equal from "fast-deep-equal/react";
import { type ComponentProps, memo, type ReactNode, useCallback, useMemo } from "react";
import { useIntl } from "react-intl";
import {
	AccessibilityInfo,
	FlatList,
	type FlatListProps,
	type ListRenderItem,
	View,
} from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { refreshControl } from "@/hooks/usePullToRefresh";
import {
	ActivityIndicator,
	Divider,
	EmptyState,
	Heading,
	useBlockTouchesAfterMove,
	useReportScrolled,
} from "@/tessaline";
import { isCheckbox } from "./ColumnCheckbox";
import { ListItem } from "./ListItem";
import { messages } from "./messages";
import { useStyles } from "./styles";
import type { ListItemProps } from "./types";

export interface ListProps
	extends Pick<
		FlatListProps<ListItemProps>,
		| "onScroll"
		| "scrollEnabled"
		| "accessibilityLabel"
		| "accessibilityHint"
		| "contentContainerStyle"
	> {
	items: ListItemProps[];
	emptyContent?: ComponentProps<typeof EmptyState>;
	/** Scrolls with the rows, and is also shown if there are none. */
	header?: ReactNode;
	listHeader?: { listHeaderText: string; accessibilityLabel?: string };
	/** The first load is running. */
	loading?: boolean;
	/** A pull-to-refresh is running. */
	refreshing?: boolean;
	onRefresh?: () => void;
	/** False while nothing can be loaded, e.g. offline. The list keeps its scroll position. */
	canRefresh?: boolean;
	/** A further page is being loaded. */
	fetchingMore?: boolean;
	onFetchMore?: () => void;
}

export const hasRenderOverride = (
	item: ListItemProps,
): item is ListItemProps & Required<Pick<ListItemProps, "renderOverride">> =>
	"renderOverride" in item;

const keyOf = (item: ListItemProps) => item.id;

/**
 * The list renders all of its rows again when one scrolls into view or after a refetch. Memoized, so that only
 * changed rows are rerendered.
 */
const Row = memo(
	function Row({ item }: { item: ListItemProps }) {
		if (!hasRenderOverride(item)) return <ListItem {...item} />;
		return item.renderOverride.render(item.renderOverride.data);
	},
	(before, after) => equal(before.item, after.item),
);

interface SeparatorProps {
	leadingItem?: ListItemProps;
}

const Separator = memo(function Separator({ leadingItem }: SeparatorProps) {
	const styles = useStyles();
	const firstColumn =
		leadingItem && !hasRenderOverride(leadingItem) ? leadingItem.firstColumn : undefined;
	if (leadingItem?.hasOwnMargins) return null;
	return (
		<View
			style={[
				styles.separator,
				firstColumn?.iconName && styles.separatorBesideIcon,
				isCheckbox(firstColumn) && styles.separatorBesideCheckbox,
				firstColumn?.imageUri && styles.separatorBesideImage,
			]}
		>
			<Divider />
		</View>
	);
});

/** The app's list: rows between dividers, rendered as they scroll into view. */
export function List({
	items,
	emptyContent,
	header,
	listHeader,
	loading = false,
	refreshing = false,
	onRefresh,
	canRefresh = true,
	fetchingMore = false,
	onFetchMore,
	onScroll,
	contentContainerStyle,
	...listProps
}: ListProps) {
	const styles = useStyles();
	const systemBarHeight = useSystemBarPadding();
	const { formatMessage } = useIntl();

	const itemIds = useMemo(() => items.map(keyOf), [items]);
	const touchGuard = useBlockTouchesAfterMove(itemIds);
	const renderItem: ListRenderItem<ListItemProps> = useCallback(
		({ item }) => (
			<View {...touchGuard}>
				<Row item={item} />
			</View>
		),
		[touchGuard],
	);
	const reportScrolled = useReportScrolled();
	const announceAndRefresh = () => {
		AccessibilityInfo.announceForAccessibility(formatMessage(messages.refreshingA11YLabel));
		onRefresh?.();
	};
	const fetchMore = () => {
		if (!onFetchMore || fetchingMore || loading) return;
		AccessibilityInfo.announceForAccessibility(formatMessage(messages.fetchingMoreA11YLabel));
		onFetchMore();
	};

	const isScrollable = listProps.scrollEnabled !== false;
	const contentStyle =
		systemBarHeight && isScrollable
			? [contentContainerStyle, { paddingBottom: systemBarHeight }]
			: contentContainerStyle;
	const pullToRefresh =
		onRefresh && !loading
			? refreshControl({
					accessibilityLabel: refreshing ? formatMessage(messages.refreshingA11YLabel) : undefined,
					enabled: canRefresh,
					refreshing,
					onRefresh: announceAndRefresh,
				})
			: undefined;
	const rowsHeading =
		listHeader && items.length > 0 ? (
			<View
				style={styles.header}
				accessibilityLabel={listHeader.accessibilityLabel}
				importantForAccessibility="no"
			>
				<Heading level="subHeading" variation="subdued">
					{listHeader.listHeaderText}
				</Heading>
			</View>
		) : null;
	return (
		<View style={styles.list}>
			<FlatList
				{...listProps}
				{...reportScrolled}
				contentContainerStyle={contentStyle}
				onScroll={(event) => {
					reportScrolled.onScroll(event);
					onScroll?.(event);
				}}
				data={items}
				keyExtractor={keyOf}
				renderItem={renderItem}
				ItemSeparatorComponent={Separator}
				ListHeaderComponent={
					<>
						{header}
						{rowsHeading}
					</>
				}
				ListEmptyComponent={
					emptyContent && !loading ? (
						<View {...touchGuard}>
							<EmptyState {...emptyContent} />
						</View>
					) : undefined
				}
				refreshControl={pullToRefresh}
				onEndReached={fetchMore}
				onEndReachedThreshold={0.2}
				keyboardDismissMode="on-drag"
				keyboardShouldPersistTaps="handled"
				initialNumToRender={10}
				windowSize={7}
			/>
			{loading ? (
				<View style={styles.overlay}>
					<ActivityIndicator
						size="large"
						accessibilityLabel={formatMessage(messages.loadingA11YLabel)}
					/>
				</View>
			) : null}
			{fetchingMore ? (
				<View style={styles.fetchingMore}>
					<ActivityIndicator
						size="small"
						accessibilityLabel={formatMessage(messages.fetchingMoreA11YLabel)}
					/>
				</View>
			) : null}
		</View>
	);
}
