interface StoredLineItem {
	id: string;
	__typename?: string;
	/** The job's line that this one bills. */
	jobLineItem?: { id: string; cost?: number | null } | null;
}

/** A stored line as the card and the line's form expect it. */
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

/** The current version of the line that was pressed. */
export const newestLineItem = <Item extends { id: string }>(
	items: readonly StoredLineItem[],
	pressed: Item,
): Item => {
	const stored = items.find(({ id }) => id === pressed.id);
	return stored ? (fragmentToLineItem(stored) as unknown as Item) : pressed;
};
