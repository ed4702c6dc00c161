import type { Invoice } from "../hooks";
import {
	canCollectPayment,
	getDiscount,
	getDiscountableTotal,
	getPaidDate,
	getReferralCredit,
} from "./invoiceAmounts";

const createInvoice = (fields: object) => fields as Invoice;

it.each([
	[15, 10, { rate: 10, type: "Unit" }, 5, 10],
	[10.3, 10.1, { rate: 10.1, type: "Unit" }, 0.2, 10.1],
	[10, 10, { rate: 10, type: "Percent" }, undefined, 10],
	[5, 0, { rate: 0, type: "Unit" }, 5, undefined],
	[0, 0, null, undefined, undefined],
])(
	"of %p off, %p by discount, each is deducted once on the screen",
	(discountAmount, legacyDiscountAmount, discount, credit, shown) => {
		const bill = createInvoice({ amounts: { discountAmount, legacyDiscountAmount }, discount });
		expect(getReferralCredit(bill)).toBe(credit);
		expect(getDiscount(bill)?.discountAmount).toBe(shown);
	},
);

it("applies a percentage discount to the work, without subtracting a deposit", () => {
	const line = (cost: number, more: object = {}) => ({ cost, taxable: false, ...more });
	const nodes = [line(1000), line(-50, { jobLineItem: { id: "returned" } }), line(-250)];
	const bill = { amounts: { subtotal: 700 }, lineItems: { nodes } };
	expect(getDiscountableTotal(createInvoice({ ...bill, jobs: { nodes: [{ id: "j" }] } }))).toBe(
		950,
	);
	// Written by hand, such as a credit for a referral.
	expect(getDiscountableTotal(createInvoice({ ...bill, jobs: { nodes: [] } }))).toBe(700);
});

it("takes a payment only for what the client still owes", () => {
	const unpaidInvoice = { client: { id: "1" }, amounts: { invoiceBalance: 5 } };
	const everything = { canMakePayments: true, canViewPricing: true };
	const canCollect = (fields: object, rights: object = {}) =>
		canCollectPayment(createInvoice({ ...unpaidInvoice, ...fields }), {
			...everything,
			...rights,
		} as Parameters<typeof canCollectPayment>[1]);
	expect(canCollect({})).toBe(true);
	expect(canCollect({ amounts: { invoiceBalance: 0 } })).toBe(false);
	expect(canCollect({ client: null })).toBe(false);
	expect(canCollect({ consumerFinancing: { isFinanced: true } })).toBe(false);
	expect(canCollect({}, { canMakePayments: false })).toBe(false);
	expect(canCollect({}, { canViewPricing: false })).toBe(false);
});

it("dates an invoice as paid by the latest payment that counts, also if a part of it was refunded", () => {
	const payment = (entryDate: string, status: string | null, adjustmentType = "PAYMENT") => ({
		entryDate,
		adjustmentType,
		briskoPaymentTransactionStatus: status,
	});
	const paymentRecords = {
		nodes: [
			payment("2026-04-02", null),
			payment("2026-04-09", "FAILED"),
			payment("2026-04-08", "DISPUTED"),
			payment("2026-04-04", "SUCCEEDED"),
			payment("2026-04-05", "PARTIALLY_REFUNDED"),
			payment("2026-04-10", null, "REFUND"),
		],
	};
	expect(getPaidDate(createInvoice({ paymentRecords }))).toBe("2026-04-05");
});
