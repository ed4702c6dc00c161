import { memo, useDeferredValue, useMemo } from "react";
import { getPosition, ScheduledItemViewModel, stackItems } from "../../utils/itemViewModel";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { type BlockAppearance, ScheduleBlock } from "./ScheduleBlock";
import type { IsInView } from "./useScrollSync";

interface Props extends BlockAppearance {
	activeDate: Date;
	/** The day's appointments that have a time. */
	items: readonly ScheduledItem[];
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
	...appearance
}: Props) {
	const stackedItems = useMemo(() => {
		const models = items.map((item) => new ScheduledItemViewModel(item, activeDate));
		stackItems(models);
		return models;
	}, [items, activeDate]);
	const itemsToRender = useItemsToRender(stackedItems, isInView);
	return itemsToRender.map((model) => (
		<ScheduleBlock
			key={model.scheduledItem.id}
			{...appearance}
			{...getPosition(model)}
			item={model.scheduledItem}
		/>
	));
});
