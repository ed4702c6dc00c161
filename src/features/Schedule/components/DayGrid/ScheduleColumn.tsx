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

const noItems: ScheduledItemViewModel[] = [];

/**
 * The blocks of a day. Another day shows in the next frame, even with hundreds of them: first those on the screen,
 * then, when idle, the others.
 */
function useItemsToRender(stackedItems: ScheduledItemViewModel[], isInView: IsInView = () => true) {
	const renderedItems = useDeferredValue(stackedItems, noItems);
	if (renderedItems === stackedItems) return stackedItems;
	const renderedIds = new Set(renderedItems.map(({ scheduledItem }) => scheduledItem.id));
	return stackedItems.filter((model) => {
		const { top, height } = getPosition(model);
		return renderedIds.has(model.scheduledItem.id) || isInView(top, top + height);
	});
}

/** Renders the blocks only; the caller lays them over the grid. */
export const ScheduleColumn = memo(function ScheduleColumn({
	activeDate,
	items,
	isInView,
	...block
}: Props) {
	const stackedItems = useMemo(() => {
		const models = items.map((item) => new ScheduledItemViewModel(item, activeDate));
		stackItems(models);
		return models;
	}, [items, activeDate]);
	return useItemsToRender(stackedItems, isInView).map((model) => (
		<ScheduleBlock
			key={model.scheduledItem.id}
			{...block}
			{...getPosition(model)}
			item={model.scheduledItem}
		/>
	));
});

/** In a narrower block, words would break. */
const MIN_SENTENCE_WIDTH_PX = 80;
/** In a narrower one, only the title's first letters can be read. */
const MIN_SECONDARY_TITLE_WIDTH_PX = 24;

interface ScheduleBlockProps
	extends Omit<Props, "activeDate" | "items" | "isInView">,
		Record<"top" | "height" | "width" | "left", number> {
	item: ScheduledItem;
}

const ScheduleBlock = memo(function Block({
	item,
	top,
	height,
	width,
	left,
	hasCompletedCheckMark = true,
	compactLayout = false,
	columnWidth = Number.POSITIVE_INFINITY,
	onPress,
}: ScheduleBlockProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const titles = computeScheduleColumnTitles({ scheduledItem: item });
	// For screen readers: what the block's position and colour show.
	const stateTexts = [useTimeText(item), item.isComplete && formatMessage(messages.completedLabel)];
	const accessibilityLabel = [...Object.values(titles), ...stateTexts].filter(Boolean).join(", ");
	const widthPx = (columnWidth * width) / 100;
	const isNarrow = widthPx < MIN_SENTENCE_WIDTH_PX;
	const position: ViewStyle = { top, height, width: `${width}%`, left: `${left}%` };
	// For tests in a browser.
	const timeAttributes = { dataSet: { start: item.startAt, end: item.endAt } };
	return (
		<View
			testID={`schedule-item-${item.id}`}
			{...timeAttributes}
			style={[styles.block, isNarrow && styles.narrow, position]}
		>
			<ScheduleItem
				accessibilityLabel={accessibilityLabel}
				anytime={false}
				isExpanded
				isNarrow={isNarrow}
				textContent={{
					title: titles.primaryTitle ?? "",
					secondary: widthPx < MIN_SECONDARY_TITLE_WIDTH_PX ? undefined : titles.secondaryTitle,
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
