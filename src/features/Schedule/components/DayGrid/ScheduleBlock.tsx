import { memo } from "react";
import { useIntl } from "react-intl";
import { View, type ViewStyle } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { useTimeText } from "../../hooks/useTimeText";
import { computeIcon, computeScheduleColumnTitles } from "../../utils/titles";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { messages } from "../../views/ListView/messages";
import { ScheduleItem } from "../ScheduleItem";

/** In a narrower block, words would break. */
const MIN_SENTENCE_WIDTH_PX = 80;
/** In a narrower block, only the title's first letters can be read. */
const MIN_SECONDARY_TITLE_WIDTH_PX = 24;

export interface BlockAppearance {
	hasCompletedCheckMark?: boolean;
	compactLayout?: boolean;
	/** Set where columns are so narrow that a block may have no room for sentences. */
	columnWidth?: number;
	onPress: (item: ScheduledItem) => void;
}

interface Props extends BlockAppearance {
	item: ScheduledItem;
	top: number;
	height: number;
	/** In per cent of the column. */
	width: number;
	left: number;
}

/** An appointment, as high as it is long. */
export const ScheduleBlock = memo(function ScheduleBlock({
	item,
	top,
	height,
	width,
	left,
	hasCompletedCheckMark = true,
	compactLayout = false,
	columnWidth = Number.POSITIVE_INFINITY,
	onPress,
}: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const titles = computeScheduleColumnTitles({ scheduledItem: item });
	// The block's position and colour show the time and the state, which screen readers have to be told.
	const timeText = useTimeText(item);
	const stateText = item.isComplete ? formatMessage(messages.completedLabel) : "";
	const accessibilityLabel = [...Object.values(titles), timeText, stateText]
		.filter(Boolean)
		.join(", ");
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
