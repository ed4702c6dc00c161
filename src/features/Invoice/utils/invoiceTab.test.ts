import type { Invoice } from "../hooks";
import { getLinkedObjects, showElement } from "./invoiceTab";

const createInvoice = (fields: object) => fields as Invoice;

it("lists each quote and request once, and only for users who may see them", () => {
	const quote = { id: "q" };
	const jobs = {
		nodes: [
			{ id: "j1", quote, request: null },
			{ id: "j2", quote, request: { id: "r" } },
		],
	};
	const ids = (canView: boolean) =>
		getLinkedObjects(createInvoice({ jobs }), {
			canViewQuotes: canView,
			canViewRequests: canView,
		}).map(({ id }) => id);
	expect(ids(true)).toEqual(["r", "q", "j1", "j2"]);
	expect(ids(false)).toEqual(["j1", "j2"]);
});

it("shows only sections that have content or can be filled in", () => {
	expect(showElement([], false)).toBe(false);
	expect(showElement([], true)).toBe(true);
	expect(showElement(0, false)).toBe(false);
	expect(showElement("text", false, false)).toBe(false);
});
