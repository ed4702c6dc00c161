import { getPaymentAmount, getRefundAmount, isForInvoices } from "./amounts";

const split = (...shares: [amount: number, invoiceId?: string][]) => ({
	nodes: shares.map(([amount, id]) => ({ amount, invoice: id ? { id } : null })),
});

it.each([
	["not allocated", undefined, ["a"], -150],
	["one of two invoices", split([100, "a"], [50, "b"]), ["a"], -100],
	["both, as on their job", split([100, "a"], [50, "b"]), ["a", "b"], -150],
	["only other invoices", split([150, "c"]), ["a"], -150],
	["no invoice named", split([150]), ["a"], -150],
])("a payment of 150: %s", (_what, allocations, invoiceIds, shown) => {
	expect(getPaymentAmount({ amount: 150, allocations }, invoiceIds)).toBe(shown);
});

it("shows only the share of a refund that came from this invoice", () => {
	const refund = { amount: 30, allocations: split([-20, "a"], [-10, "b"]) };
	expect(getRefundAmount(refund, ["a"])).toBe(20);
	expect(getRefundAmount({ amount: 30 }, ["a"])).toBe(30);
	expect(isForInvoices(refund, ["c"])).toBe(false);
	expect(isForInvoices({ amount: 30 }, ["c"])).toBe(true);
	expect(isForInvoices({ amount: 30, allocations: split() }, ["a"])).toBe(false);
});
