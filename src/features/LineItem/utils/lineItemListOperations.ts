/** Each returns a new list. */
export const LineItemListOperations = {
	replace: <Item extends { id: string }>(list: readonly Item[], item: Item): Item[] =>
		list.map((current) => (current.id === item.id ? item : current)),
	append: <Item>(list: readonly Item[] | undefined, item: Item): Item[] => [...(list ?? []), item],
	remove: <Item extends { id: string }>(list: readonly Item[] | undefined, id: string): Item[] =>
		(list ?? []).filter((item) => item.id !== id),
};
