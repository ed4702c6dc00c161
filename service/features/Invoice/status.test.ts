import { businessNamed } from "../../core/business";
import { idOf } from "../../core/records";
import type { Context, Fields } from "../../core/types";
import { createPaymentRecord } from "../Payment/records";
import { mutation as quotes } from "../Quote/domain";
import { invoiceStatus } from "./status";

const instantOn = (day: string) => new Date(`2026-03-${day}T19:00:00.000Z`);

/** An unsent invoice of March 2, with 14 days to pay and the deposit that was paid on its quote. */
function createDraft() {
	const business = businessNamed("unsent");
	business.reset({ now: instantOn("02").toISOString() });
	const { db } = business;
	const contextOn = (day: string) => ({ db, business, now: instantOn(day) }) as Context;
	const quoteId = idOf("Quote", 42);
	createPaymentRecord(db.getOrThrow("Quote", quoteId), { amount: 50 }, contextOn("02"));
	const { invoice } = quotes!.invoiceCreateFromQuote!(
		{ input: { quoteId } },
		contextOn("02"),
	) as Fields;
	return {
		invoice,
		contextOn,
		statusOn: (day: string) => invoiceStatus(invoice, db, instantOn(day)),
	};
}

it("an unsent invoice with only its quote's deposit stays a draft", () => {
	const { invoice, statusOn } = createDraft();
	expect([invoice.issuedDate, statusOn("31")]).toEqual([null, "DRAFT"]);
});

it.each([
	["on site", "10", {}],
	["and recorded two days later", "12", { entryDate: instantOn("10").toISOString() }],
])(
	"an unsent invoice falls due 14 days after a first part was paid %s",
	(_, day, paymentFields) => {
		const { invoice, contextOn, statusOn } = createDraft();
		createPaymentRecord(invoice, { amount: 100, ...paymentFields }, contextOn(day));
		createPaymentRecord(invoice, { amount: 10 }, contextOn("15"));
		expect(invoice).toMatchObject({ issuedDate: "2026-03-10", dueDate: "2026-03-24" });
		expect(["15", "24", "25"].map(statusOn)).toEqual([
			"AWAITING_PAYMENT",
			"AWAITING_PAYMENT",
			"PAST_DUE",
		]);
	},
);
