import { calculateJobScheduledInvoices, type Job } from "./jobSchedule";

/** 1000 of work, 600 of it taxable. */
const job = (
	mode: string,
	rows: {
		amount: number;
		ratio?: number;
		invoice?: object;
		discountAmount?: number;
		taxAmount?: number;
	}[],
	quote: {
		tax?: number;
		taxAmount?: number;
		discountAmount?: number;
		discount?: object;
	} | null = {},
	total: number | null = 1000,
) =>
	({
		total,
		lineItems: {
			nodes: [
				{ taxable: true, totalPrice: 600 },
				{ taxable: false, totalPrice: 400 },
			],
		},
		progressInvoicingSchedule: { id: "1", mode, scheduledInvoices: { nodes: rows } },
		quote: quote && {
			amounts: { taxAmount: quote.taxAmount ?? 0, discountAmount: quote.discountAmount ?? 0 },
			taxDetails: { totalTaxRate: { tax: quote.tax ?? 0 } },
			discount: quote.discount,
		},
	}) as unknown as Job;

const billed = { amount: 500, discountAmount: 50, taxAmount: 45, invoice: { id: "9" } };
const percent = (rate: number) => ({ tax: 10, discount: { type: "Percent", rate } });

it.each([
	["an invoiced part", job("amount", [billed]), { ratio: 0.505, amount: 500 }],
	[
		"a discount within the untaxed lines",
		job("amount", [{ amount: 430 }, billed], percent(20)),
		{ ratio: 0.5 },
	],
	["a discount beyond them", job("amount", [{ amount: 275 }, billed], percent(50)), { ratio: 0.5 }],
	["a job without a quote", job("amount", [{ amount: 250 }, billed], null), { ratio: 0.25 }],
	[
		"a discount that takes all",
		job("amount", [{ amount: 0, ratio: 0.3 }, billed], {
			discount: { type: "Percent", rate: 100 },
		}),
		{ ratio: 0.3 },
	],
	["a job that costs nothing", job("amount", [billed], {}, 0), { ratio: 0 }],
	[
		"parts that follow the total",
		job("percent", [{ amount: 1, ratio: 0.5 }], { tax: 10, discount: { type: "Unit", rate: 100 } }),
		{ ratio: 0.5, amount: 480 },
	],
])("works out %s", (_, changed, expected) => {
	const [row] = calculateJobScheduledInvoices(changed);
	expect(row?.ratio).toBeCloseTo(expected.ratio);
	if ("amount" in expected) expect(row?.amount).toBe(expected.amount);
});

it.each([
	["fixed amounts", job("amount", [{ amount: 500 }])],
	["whoever may not see the total", job("percent", [{ amount: 500, ratio: 0.5 }], {}, null)],
])("leaves the schedule alone for %s", (_, unchanged) => {
	expect(calculateJobScheduledInvoices(unchanged)).toEqual([]);
});
