import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { useIntl } from "react-intl";
import { FlatList, View } from "react-native";
import { MINI_WEEK_HEIGHT } from "@/components/MiniWeek";
import { useSelectedDate } from "@/providers/ScheduleStore";
import { tokens } from "@/tessaline";
import {
	ANYTIME_HEIGHT,
	COLLAPSED_ANYTIME_HEIGHT,
	SELECTED_USER_NAME_WITH_COUNT_HEIGHT,
} from "../../utils/constants";
import { computeAnytimeTitles } from "../../utils/titles";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { messages } from "../../views/ListView/messages";
import { ScheduleItem } from "../ScheduleItem";
import { AnytimeSectionFooter } from "./AnytimeSectionFooter";

type AnytimeList = FlatList<ScheduledItem>;

interface Props {
	ref?: Ref<AnytimeList | null>;
	items: readonly ScheduledItem[];
	expanded: boolean;
	/** The height of the page that holds the section. */
	maximumHeight: number;
	onPress: (item: ScheduledItem) => void;
	onToggle?: () => void;
	compactLayout?: boolean;
}

const GAP = 3;
const Gap = () => <View style={{ height: GAP }} />;
const keyOf = ({ id }: ScheduledItem) => id;

/** What the open list leaves free: the day's strip and the member's name, with the space between. */
const otherHeights =
	17 + 3 * tokens["space-smaller"] + MINI_WEEK_HEIGHT + SELECTED_USER_NAME_WITH_COUNT_HEIGHT;

const heightOf = (compactLayout: boolean) =>
	(compactLayout ? COLLAPSED_ANYTIME_HEIGHT : ANYTIME_HEIGHT) + tokens["space-smallest"];

/** The height of an open section with that many items. */
export const anytimeHeight = (items: number, maximumHeight: number): number =>
	Math.max(
		heightOf(false),
		Math.min(maximumHeight - otherHeights, items * (heightOf(false) + GAP) - GAP),
	);

/** A day's work without a time: the first card, or all of them when it is open. */
export function AnytimeSection({
	ref,
	items,
	expanded,
	maximumHeight,
	onPress,
	onToggle,
	compactLayout = false,
}: Props) {
	const { formatMessage } = useIntl();
	const list = useRef<AnytimeList>(null);
	useImperativeHandle<AnytimeList | null, AnytimeList | null>(ref, () => list.current);
	const [selectedDate] = useSelectedDate();
	useEffect(() => {
		// The closed list shows its first card.
		if (!expanded) list.current?.scrollToOffset({ offset: 0, animated: false });
	}, [expanded]);
	const hasMultiple = items.length > 1;
	const includeChevron = hasMultiple && onToggle !== undefined;
	const minHeight = heightOf(compactLayout);
	const maxHeight = expanded ? Math.max(minHeight, maximumHeight - otherHeights) : minHeight;
	return (
		<View style={{ flexDirection: "row" }}>
			<FlatList
				key={+selectedDate}
				ref={list}
				testID="AnytimeList"
				data={items}
				keyExtractor={keyOf}
				scrollEnabled={expanded}
				ItemSeparatorComponent={expanded ? Gap : undefined}
				style={{ flex: 1, minHeight, maxHeight }}
				renderItem={({ item }) => {
					const { primaryTitle = "", secondaryTitle } = computeAnytimeTitles(item);
					const state = item.isComplete && formatMessage(messages.completedLabel);
					return (
						<ScheduleItem
							anytime
							accessibilityLabel={[primaryTitle, secondaryTitle, state].filter(Boolean).join(", ")}
							variant={item.typename}
							textContent={{ title: primaryTitle, secondary: secondaryTitle }}
							isExpanded={expanded}
							isComplete={item.isComplete}
							hasCompletedCheckmark={!compactLayout}
							compactLayout={compactLayout}
							onPress={() => onPress(item)}
						/>
					);
				}}
			/>
			{!compactLayout && hasMultiple && (includeChevron || !expanded) ? (
				<AnytimeSectionFooter
					expanded={expanded}
					items={items}
					onPress={onToggle}
					includeChevron={includeChevron}
				/>
			) : null}
		</View>
	);
}
