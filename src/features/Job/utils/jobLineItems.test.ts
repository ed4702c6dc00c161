import { JobLineItemListOperations } from "./jobLineItems";

it.each([
	[
		{ quantity: "", unitPrice: null },
		{ quantity: 1, unitPrice: 0, cost: 0 },
	],
	[
		{ quantity: "3", unitPrice: 19.99 },
		{ quantity: 3, unitPrice: 19.99, cost: 59.97 },
	],
	[
		{ quantity: 0, unitPrice: 5 },
		{ quantity: 0, unitPrice: 5, cost: 0 },
	],
])("builds a line item from %p", (typed, expected) => {
	expect(JobLineItemListOperations.build({ name: "Hedge", ...typed })).toMatchObject({
		...expected,
		id: expect.any(String),
		category: "SERVICE",
	});
});
