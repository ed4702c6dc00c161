import { readToEnd } from "./readToEnd";

const pages = [
	{ nodes: [5, 4], pageInfo: { hasNextPage: true, endCursor: "a" } },
	{ nodes: [3, 2], pageInfo: { hasNextPage: true, endCursor: "b" } },
	{ nodes: [1], pageInfo: { hasNextPage: false, endCursor: "c" } },
];
const pageAfter = jest.fn(async (cursor?: string) => {
	const page = pages[["a", "b"].indexOf(cursor as string) + 1];
	if (!page) throw new Error("No such page");
	return page;
});

test("a list is read to its end, or until the caller has enough", async () => {
	expect(await readToEnd(pageAfter)).toEqual([5, 4, 3, 2, 1]);
	expect(await readToEnd(pageAfter, (read) => read.includes(3))).toEqual([5, 4, 3, 2]);
	expect(pageAfter).toHaveBeenCalledTimes(5);
});

test("a list that begins again after each page is a failure", async () => {
	await expect(readToEnd(async () => pages[0] as never)).rejects.toThrow("has no end");
});
