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
