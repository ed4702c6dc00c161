interface StoredLineItem {
	id: string;
	__typename?: string;
	/** Of the job that the line bills. */
	jobLineItem?: { id: string; cost?: number | null } | null;
}

/** A line of a stored work object as the card and the line's form take it. */
export function fragmentToLineItem<Item extends StoredLineItem>(item: Item) {
	const { __typename: _, jobLineItem, ...line } = item;
	return {
		...line,
		...(jobLineItem && {
			jobLineItemId: jobLineItem.id,
			jobLineItem: { id: jobLineItem.id, totalPrice: jobLineItem.cost },
		}),
	};
}

/** The line that somebody has pressed, as the work object has it by now. */
export const newestLineItem = <Item extends { id: string }>(
	items: readonly StoredLineItem[],
	pressed: Item,
): Item => {
	const stored = items.find(({ id }) => id === pressed.id);
	return stored ? (fragmentToLineItem(stored) as unknown as Item) : pressed;
};
