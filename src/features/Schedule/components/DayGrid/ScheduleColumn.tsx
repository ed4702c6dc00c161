import { memo, useMemo } from "react";
import { View, type ViewStyle } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { MINUTE_SCALE, SCHEDULE_GRID_EMPTY_TOPBOX } from "../../utils/constants";
import { ScheduledItemViewModel, stackItems } from "../../utils/itemViewModel";
import { computeIcon, computeScheduleColumnTitles } from "../../utils/titles";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { ScheduleItem } from "../ScheduleItem";

interface Props {
	activeDate: Date;
	/** The day's appointments that have a time. */
	items: readonly ScheduledItem[];
	hasCompletedCheckMark?: boolean;
	compactLayout?: boolean;
	onPress: (item: ScheduledItem) => void;
}

/** Draws the blocks only; the caller lays them over the grid. */
export const ScheduleColumn = memo(function ScheduleColumn({ activeDate, items, ...block }: Props) {
	const stacked = useMemo(() => {
		const models = items.map((item) => new ScheduledItemViewModel(item, activeDate));
		stackItems(models);
		return models;
	}, [items, activeDate]);
	return stacked.map((model) => (
		<Block
			key={model.scheduledItem.id}
			{...block}
			{...getPosition(model)}
			item={model.scheduledItem}
		/>
	));
});

/** Plain numbers, so that a block which stays where it is isn't drawn again. */
function getPosition(model: ScheduledItemViewModel) {
	const width = 100 / model.maxGroupConcurrency;
	return {
		top: Math.floor(model.startMinute * MINUTE_SCALE) + SCHEDULE_GRID_EMPTY_TOPBOX,
		height: Math.floor(model.renderableDuration * MINUTE_SCALE),
		width,
		left: model.column * width,
	};
}

interface BlockProps
	extends Omit<Props, "activeDate" | "items">,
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
	onPress,
}: BlockProps) {
	const styles = useStyles();
	const titles = computeScheduleColumnTitles({ scheduledItem: item });
	const place: ViewStyle = { top, height, width: `${width}%`, left: `${left}%` };
	// For tests in a browser.
	const times = { dataSet: { start: item.startAt, end: item.endAt } };
	return (
		<View testID={`schedule-item-${item.id}`} {...times} style={[styles.block, place]}>
			<ScheduleItem
				anytime={false}
				isExpanded
				textContent={{
					title: titles.primaryTitle ?? "",
					secondary: titles.secondaryTitle,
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
}));
