import { fetchAllPages } from "./fetchAllPages";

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
	expect(await fetchAllPages(pageAfter)).toEqual([5, 4, 3, 2, 1]);
	expect(await fetchAllPages(pageAfter, (read) => read.includes(3))).toEqual([5, 4, 3, 2]);
	expect(pageAfter).toHaveBeenCalledTimes(5);
});

test("a list that begins again after each page is a failure", async () => {
	await expect(fetchAllPages(async () => pages[0] as never)).rejects.toThrow("has no end");
});
