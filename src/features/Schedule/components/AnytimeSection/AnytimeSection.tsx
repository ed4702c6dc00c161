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

const CARD_GAP_PX = 3;
const CardGap = () => <View style={{ height: CARD_GAP_PX }} />;
const getItemId = ({ id }: ScheduledItem) => id;

/** What the open list leaves free: the day's strip and the member's name, with the space between. */
const reservedHeight =
	17 + 3 * tokens["space-smaller"] + MINI_WEEK_HEIGHT + SELECTED_USER_NAME_WITH_COUNT_HEIGHT;

const getCardHeight = (compactLayout: boolean) =>
	(compactLayout ? COLLAPSED_ANYTIME_HEIGHT : ANYTIME_HEIGHT) + tokens["space-smallest"];

/** The height of an open section with that many items. */
export function getAnytimeSectionHeight(itemCount: number, maximumHeight: number): number {
	const cardHeight = getCardHeight(false);
	const listHeight = itemCount * (cardHeight + CARD_GAP_PX) - CARD_GAP_PX;
	return Math.max(cardHeight, Math.min(maximumHeight - reservedHeight, listHeight));
}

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
	const listRef = useRef<AnytimeList>(null);
	useImperativeHandle<AnytimeList | null, AnytimeList | null>(ref, () => listRef.current);
	const [selectedDate] = useSelectedDate();
	useEffect(() => {
		// The closed list shows its first card.
		if (!expanded) listRef.current?.scrollToOffset({ offset: 0, animated: false });
	}, [expanded]);
	const hasSeveralItems = items.length > 1;
	const includeChevron = hasSeveralItems && onToggle !== undefined;
	const hasFooter = !compactLayout && hasSeveralItems && (includeChevron || !expanded);
	const minHeight = getCardHeight(compactLayout);
	const maxHeight = expanded ? Math.max(minHeight, maximumHeight - reservedHeight) : minHeight;
	return (
		<View style={{ flexDirection: "row" }}>
			<FlatList
				key={+selectedDate}
				ref={listRef}
				testID="AnytimeList"
				data={items}
				keyExtractor={getItemId}
				scrollEnabled={expanded}
				ItemSeparatorComponent={expanded ? CardGap : undefined}
				style={{ flex: 1, minHeight, maxHeight }}
				renderItem={({ item }) => {
					const { primaryTitle = "", secondaryTitle } = computeAnytimeTitles(item);
					const completedText = item.isComplete ? formatMessage(messages.completedLabel) : "";
					const labelParts = [primaryTitle, secondaryTitle, completedText].filter(Boolean);
					return (
						<ScheduleItem
							anytime
							accessibilityLabel={labelParts.join(", ")}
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
			{hasFooter ? (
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
