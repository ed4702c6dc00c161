/*
 * Draws the transactions tab as one flat list of headings, day titles and transaction rows.
 * useListItems merges the pending and recent transactions into items, and renderItem picks a
 * component by their kind. Reaching the end asks the parent for more, and a spinner shows at the
 * foot until fetchingMore turns false. Titles and rows are memoized; rows take the press handler
 * through a ref, so a new function from the parent does not redraw them.
 */
import { memo } from "react";
import { useIntl } from "react-intl";
import { AccessibilityInfo, type ListRenderItem, View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import {
	ActivityIndicator,
	buildThemedStyles,
	EmptyState,
	Heading,
	Link,
	PressableRow,
	Text,
	Typography,
} from "@/tessaline";
import { MONEY_HELP } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { useLatest } from "@/utils/useLatest";
import { type PullGate, PullList, useGateScroll } from "../../../../components/RefreshableWrapper";
import { FLOATING_BUTTON_SPACE_PX } from "../../../../constants";
import type { Transaction } from "../../transactions";
import { messages } from "./messages";
import { type ListItem, useListItems } from "./useListItems";

/**
 * Both lists are optional; with no items at all, the empty state takes the list's place.
 */
interface TransactionListProps {
	pendingTransactions?: readonly Transaction[];
	recentTransactions?: readonly Transaction[];
	onTransactionPress: (transaction: Transaction) => void;
	onFetchMore: () => void;
	fetchingMore: boolean;
	enablePullDown: PullGate;
}

/**
 * The kind is part of the key, so a heading, a day and a row may share an id without clashing.
 */
const getItemKey = ({ kind, id }: ListItem) => `${kind} ${id}`;

export function TransactionList({
	pendingTransactions,
	recentTransactions,
	onTransactionPress,
	onFetchMore,
	fetchingMore,
	enablePullDown,
	// The gesture detector around the list adds props of its own.
	...gestureProps
}: TransactionListProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const items = useListItems(recentTransactions, pendingTransactions);
	const onScroll = useGateScroll(enablePullDown);
	// Rows read the handler from this ref when pressed, so they use the one it holds then, not the
	// one from their last render.
	const latestOnTransactionPressRef = useLatest(onTransactionPress);
	// Spreading the item makes each field a prop of its own. The shallow memo comparison then
	// looks at the fields, so a rebuilt item with the same values causes no redraw.
	const renderItem: ListRenderItem<ListItem> = ({ item }) =>
		item.kind === "row" ? (
			<TransactionListElement {...item} onTransactionPressRef={latestOnTransactionPressRef} />
		) : (
			<ListTitle {...item} />
		);
	// The end can be reached again while a page is still loading. The guard then prevents a second
	// request and a repeated announcement to screen readers.
	const fetchMore = () => {
		if (fetchingMore) return;
		AccessibilityInfo.announceForAccessibility(formatMessage(messages.fetchingMore));
		onFetchMore();
	};
	// The gesture props come first, so the list's own props win if names clash. More is requested
	// when the end is within half a visible length, before the user gets there. An empty list does
	// not scroll.
	return (
		<PullList
			{...gestureProps}
			data={items}
			keyExtractor={getItemKey}
			renderItem={renderItem}
			scrollEnabled={items.length > 0}
			onScroll={onScroll}
			scrollEventThrottle={16}
			bounces={false}
			overScrollMode="never"
			onEndReached={fetchMore}
			onEndReachedThreshold={0.5}
			initialNumToRender={12}
			windowSize={9}
			style={styles.list}
			contentContainerStyle={styles.content}
			ListEmptyComponent={<EmptyTransactionListContent />}
			ListFooterComponent={
				fetchingMore ? (
					<View style={styles.footer}>
						<ActivityIndicator
							size="small"
							accessibilityLabel={formatMessage(messages.fetchingMore)}
						/>
					</View>
				) : undefined
			}
		/>
	);
}

/**
 * A day title is a quiet line of text, while a heading starts a whole section.
 */
const ListTitle = memo(
	({ kind, title, isFirst }: Extract<ListItem, { kind: "heading" | "day" }>) => {
		const styles = useStyles();
		if (kind === "day")
			return (
				<View style={styles.day}>
					<Text variation="subdued">{title}</Text>
				</View>
			);
		// A heading after the first gets a thick top border in the background colour, which reads
		// as a gap between sections.
		return (
			<View style={[styles.heading, !isFirst && styles.nextBand]}>
				<Heading level="subHeading">{title}</Heading>
			</View>
		);
	},
);

/**
 * The row's own fields plus the handler ref; the ref object is passed instead of the function for
 * the sake of memo.
 */
type ElementProps = Extract<ListItem, { kind: "row" }> & {
	onTransactionPressRef: { current: (transaction: Transaction) => void };
};

/**
 * One transaction with its texts on the left and the amount on the right. A missing title or
 * subtitle is left out of both the view and the spoken label.
 */
const TransactionListElement = memo(
	({ title, subtitle, amount, transaction, hasTopBorder, onTransactionPressRef }: ElementProps) => {
		const styles = useStyles();
		const formatCurrency = useCurrencyFormat();
		// NaN also has the type number, so it needs its own check.
		const isAmountKnown = typeof amount === "number" && !Number.isNaN(amount);
		const isIncoming = isAmountKnown && amount > 0;
		// An amount of 25 gets a plus and the interactive colour. Zero and negative amounts get
		// neither and go to formatCurrency as they are.
		const sign = isIncoming ? "+" : "";
		// An unknown amount becomes an empty string, which the spoken label then filters out.
		const amountText = isAmountKnown ? `${sign}${formatCurrency(amount)}` : "";
		// Tabular digits have equal widths, so amounts line up from row to row.
		const row = (
			<View style={[styles.row, hasTopBorder && styles.topBorder]}>
				<View style={styles.texts}>
					{title ? (
						<Text emphasis="strong" maxLines="single">
							{title}
						</Text>
					) : null}
					{subtitle ? (
						<Text level="textSupporting" variation="subdued" maxLines="single">
							{subtitle}
						</Text>
					) : null}
				</View>
				<Typography
					color={isIncoming ? "interactive" : "base"}
					align="end"
					UNSAFE_style={{ textStyle: { fontVariant: ["tabular-nums"] } }}
				>
					{amountText}
				</Typography>
			</View>
		);
		// Without a transaction there is nothing to open, so the row is shown but can't be
		// pressed.
		if (!transaction) return row;
		return (
			<PressableRow
				accessibilityLabel={[title, subtitle, amountText].filter(Boolean).join(", ")}
				onPress={() => onTransactionPressRef.current(transaction)}
			>
				{row}
			</PressableRow>
		);
	},
);

/**
 * Shown when the list has no items: a short notice and a link to the help page, which opens
 * outside the list's own navigation.
 */
function EmptyTransactionListContent() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View>
			<EmptyState icon="payment" title={formatMessage(messages.listEmptyHeading)} />
			<View style={styles.link} testID="brisko-money-learn-more-payouts">
				<Link emphasis="strong" onPress={() => void openExternalUrl({ url: MONEY_HELP })}>
					{formatMessage(messages.learnMorePayoutsLink)}
				</Link>
			</View>
		</View>
	);
}

/**
 * The bottom padding keeps the last row clear of the space for the floating button. Rows use a
 * horizontal margin, not padding, so the line above them is inset as well.
 */
const useStyles = buildThemedStyles((tokens) => ({
	list: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { paddingBottom: FLOATING_BUTTON_SPACE_PX },
	heading: {
		paddingTop: tokens["space-large"],
		paddingBottom: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
	},
	nextBand: {
		marginTop: tokens["space-small"],
		borderTopWidth: tokens["space-small"],
		borderTopColor: tokens["color-surface--background"],
	},
	day: {
		paddingTop: tokens["space-slim"],
		paddingBottom: tokens["space-smaller"],
		paddingHorizontal: tokens["space-base"],
	},
	row: {
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		marginHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
	topBorder: { borderTopWidth: tokens["border-base"], borderTopColor: tokens["color-border"] },
	texts: { flex: 1 },
	footer: { padding: tokens["space-base"] },
	link: { alignItems: "center" },
}));
