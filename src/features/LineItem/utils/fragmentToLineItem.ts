interface StoredLineItem {
	id: string;
	__typename?: string;
	/** The job's line item that this one bills. */
	jobLineItem?: { id: string; cost?: number | null } | null;
}

/** A saved line item as the card and the form expect it. */
export function fragmentToLineItem<Item extends StoredLineItem>(item: Item) {
	const { __typename: _, jobLineItem, ...fields } = item;
	return {
		...fields,
		...(jobLineItem && {
			jobLineItemId: jobLineItem.id,
			jobLineItem: { id: jobLineItem.id, totalPrice: jobLineItem.cost },
		}),
	};
}

/** The current version of the line item that was pressed. */
export const newestLineItem = <Item extends { id: string }>(
	currentItems: readonly StoredLineItem[],
	pressedItem: Item,
): Item => {
	const currentItem = currentItems.find(({ id }) => id === pressedItem.id);
	return currentItem ? (fragmentToLineItem(currentItem) as unknown as Item) : pressedItem;
};
