import { memo, useDeferredValue, useMemo } from "react";
import { useIntl } from "react-intl";
import { View, type ViewStyle } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { useTimeText } from "../../hooks/useTimeText";
import { getPosition, ScheduledItemViewModel, stackItems } from "../../utils/itemViewModel";
import { computeIcon, computeScheduleColumnTitles } from "../../utils/titles";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { messages } from "../../views/ListView/messages";
import { ScheduleItem } from "../ScheduleItem";
import type { IsInView } from "./useScrollSync";

interface Props {
	activeDate: Date;
	/** The day's appointments that have a time. */
	items: readonly ScheduledItem[];
	hasCompletedCheckMark?: boolean;
	compactLayout?: boolean;
	/** Set where columns are so narrow that a block may have no room for sentences. */
	columnWidth?: number;
	onPress: (item: ScheduledItem) => void;
	/** What isn't on the screen renders a moment later. */
	isInView?: IsInView;
}

const noBlocks: ScheduledItemViewModel[] = [];

/**
 * The blocks of a day. Another day shows in the next frame, even with hundreds of them: first those on the screen,
 * then, when idle, the others.
 */
function useBlocks(stacked: ScheduledItemViewModel[], isInView: IsInView = () => true) {
	const drawn = useDeferredValue(stacked, noBlocks);
	if (drawn === stacked) return stacked;
	const known = new Set(drawn.map(({ scheduledItem }) => scheduledItem.id));
	return stacked.filter((model) => {
		const { top, height } = getPosition(model);
		return known.has(model.scheduledItem.id) || isInView(top, top + height);
	});
}

/** Renders the blocks only; the caller lays them over the grid. */
export const ScheduleColumn = memo(function ScheduleColumn({
	activeDate,
	items,
	isInView,
	...block
}: Props) {
	const stacked = useMemo(() => {
		const models = items.map((item) => new ScheduledItemViewModel(item, activeDate));
		stackItems(models);
		return models;
	}, [items, activeDate]);
	return useBlocks(stacked, isInView).map((model) => (
		<Block
			key={model.scheduledItem.id}
			{...block}
			{...getPosition(model)}
			item={model.scheduledItem}
		/>
	));
});

/** In a narrower block, words would break. */
const SENTENCE_WIDTH = 80;
/** In a narrower one, only the title's first letters can be read. */
const NAME_WIDTH = 24;

interface BlockProps
	extends Omit<Props, "activeDate" | "items" | "isInView">,
		Record<"top" | "height" | "width" | "left", number> {
	item: ScheduledItem;
}

const Block = memo(function Block({
	item,
	top,
	height,
	width,
	left,
	hasCompletedCheckMark = true,
	compactLayout = false,
	columnWidth = Number.POSITIVE_INFINITY,
	onPress,
}: BlockProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const titles = computeScheduleColumnTitles({ scheduledItem: item });
	// For screen readers: what the block's position and colour show.
	const place = [useTimeText(item), item.isComplete && formatMessage(messages.completedLabel)];
	const name = [...Object.values(titles), ...place].filter(Boolean).join(", ");
	const points = (columnWidth * width) / 100;
	const isNarrow = points < SENTENCE_WIDTH;
	const box: ViewStyle = { top, height, width: `${width}%`, left: `${left}%` };
	// For tests in a browser.
	const times = { dataSet: { start: item.startAt, end: item.endAt } };
	return (
		<View
			testID={`schedule-item-${item.id}`}
			{...times}
			style={[styles.block, isNarrow && styles.narrow, box]}
		>
			<ScheduleItem
				accessibilityLabel={name}
				anytime={false}
				isExpanded
				isNarrow={isNarrow}
				textContent={{
					title: titles.primaryTitle ?? "",
					secondary: points < NAME_WIDTH ? undefined : titles.secondaryTitle,
					tertiary: titles.tertiaryTitle,
				}}
				variant={item.typename}
				icon={computeIcon(item)}
				isComplete={item.isComplete}
				hasCompletedCheckmark={hasCompletedCheckMark}
				compactLayout={compactLayout}
				onPress={() => onPress(item)}
			/>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	block: {
		position: "absolute",
		zIndex: 0,
		paddingBottom: tokens["space-smallest"],
		paddingRight: tokens["space-smaller"],
	},
	narrow: { paddingRight: 1 },
}));
