import { replacePart, withLiveNode, withNextPage } from "./joinPages";

test("a pushed node replaces the one with its id, or comes first", () => {
	const list = { edges: [{ node: { id: 1, text: "old" } }, { node: { id: 2, text: "two" } }] };
	const data = { user: { name: "Maya" }, messages: list };
	const after = (node: object) => replacePart(data, list, withLiveNode(list, node)).messages.edges;
	expect(after({ id: 2, text: "new" }).map(({ node }) => node.text)).toEqual(["old", "new"]);
	expect(after({ id: 3, text: "new" }).map(({ node }) => node.text)).toEqual(["new", "old", "two"]);
});

test("a record that moved to the next page meanwhile is listed once", () => {
	const page = (...ids: (number | undefined)[]) => ({ nodes: ids.map((id) => ({ id })) });
	expect(withNextPage(page(1, 2, undefined), page(2, 3, undefined))).toEqual(
		page(1, 2, undefined, 3, undefined),
	);
});
