import { CostModifierTypeEnum } from "@/graphql/enums";
import { Records } from "../../../../service/core/records";
import { amountsOf } from "../../../../service/features/LineItem/amounts";
import { FinancialCalculator } from "./FinancialCalculator";

const { PERCENT, UNIT } = CostModifierTypeEnum;

interface Case {
	what: string;
	taxed?: number[];
	untaxed?: number[];
	discount?: [rate: number, type: CostModifierTypeEnum];
	/** In per cent. */
	tax?: number;
	paid?: number[];
	/** Calculated by hand. */
	gives: [subtotal: number, discount: number, tax: number, total: number, balance?: number];
}

const cases: Case[] = [
	{ what: "nothing yet", gives: [0, 0, 0, 0] },
	{ what: "cents that doubles can't add", taxed: [0.1, 0.2], gives: [0.3, 0, 0, 0.3] },
	{
		what: "a fixed discount that reaches the taxed lines, paid in part",
		taxed: [100],
		untaxed: [30],
		discount: [50, UNIT],
		tax: 10,
		paid: [40],
		gives: [130, 50, 8, 88, 48],
	},
	{
		what: "a discount that the untaxed lines take up",
		taxed: [100],
		untaxed: [30],
		discount: [20, UNIT],
		tax: 10,
		gives: [130, 20, 10, 120],
	},
	{
		what: "a percentage discount",
		taxed: [33.33],
		discount: [10, PERCENT],
		tax: 5,
		gives: [33.33, 3.33, 1.5, 31.5],
	},
	{
		what: "a combined rate on an odd sum",
		taxed: [12.34, 56.78],
		tax: 12,
		gives: [69.12, 0, 8.29, 77.41],
	},
	{
		what: "a discount larger than the taxed lines",
		taxed: [100],
		discount: [150, UNIT],
		tax: 10,
		gives: [100, 150, 0, -50],
	},
	{
		what: "more paid than asked",
		taxed: [80],
		tax: 5,
		paid: [50, 50],
		gives: [80, 0, 4, 84, -16],
	},
	{
		what: "returned goods among the taxed lines",
		taxed: [-50],
		untaxed: [80],
		discount: [5, UNIT],
		tax: 10,
		gives: [30, 5, -5, 20],
	},
	{
		what: "a credit among the untaxed lines, which takes up no discount",
		taxed: [100],
		untaxed: [-20],
		discount: [10, UNIT],
		tax: 10,
		gives: [80, 10, 9, 79],
	},
	{
		what: "an exact tie, which goes up",
		taxed: [1],
		discount: [12.5, PERCENT],
		gives: [1, 0.13, 0, 0.87],
	},
	{
		what: "a tie below zero, which goes down",
		taxed: [-1],
		tax: 12.5,
		gives: [-1, 0, -0.13, -1.13],
	},
	{
		what: "a value that a double holds just below its print",
		taxed: [10],
		discount: [1.005, UNIT],
		gives: [10, 1, 0, 9],
	},
];

const calculatorOf = ({ taxed = [], untaxed = [], discount, tax, paid = [] }: Case) =>
	new FinancialCalculator()
		.setLineItems([
			...taxed.map((cost) => ({ cost, isTaxable: true })),
			...untaxed.map((cost) => ({ cost })),
		])
		.setDiscount(discount?.[0], discount?.[1])
		.setTax(tax ? { totalRate: { id: "total", rate: tax } } : undefined)
		.setPayments([
			...paid.map((amount) => ({ amount, status: "SUCCEEDED" as const })),
			{ amount: 1000, status: "FAILED" },
		]);

/** The same invoice, totalled by the stand-in service. */
function billedByService({ taxed = [], untaxed = [], discount, tax = 0, paid = [] }: Case) {
	const db = new Records();
	const invoice = db.create("Invoice", {
		discount: discount && { rate: discount[0], type: discount[1] },
		taxRateId: db.create("TaxRate", { tax }).id,
	});
	const bill = (unitPrice: number, taxable: boolean) =>
		db.create("InvoiceLineItem", { invoiceId: invoice.id, quantity: 1, unitPrice, taxable });
	for (const cost of taxed) bill(cost, true);
	for (const cost of untaxed) bill(cost, false);
	for (const amount of paid) db.create("PaymentRecord", { invoiceId: invoice.id, amount });
	const amounts = amountsOf(db, invoice);
	return [
		amounts.subtotal,
		amounts.discountAmount,
		amounts.taxAmount,
		amounts.total,
		amounts.invoiceBalance,
	];
}

it.each(cases)("$what", (bill) => {
	const [subtotal, discount, tax, total, balance = total] = bill.gives;
	const byHand = [subtotal, discount, tax, total, balance];
	const sums = calculatorOf(bill);
	expect([
		sums.subtotal,
		sums.discountAmount,
		sums.taxesDue?.total ?? 0,
		sums.total,
		sums.balance,
	]).toEqual(byHand);
	expect(billedByService(bill)).toEqual(byHand);
});

it("shows the parts of a combined tax beside the whole, which alone counts", () => {
	const sums = new FinancialCalculator().setLineItems([{ cost: 80, isTaxable: true }]).setTax({
		totalRate: { id: "both", rate: 12 },
		components: [
			{ id: "country", rate: 5 },
			{ id: "province", rate: 7 },
		],
	});
	expect(sums.taxesDue).toEqual({ both: 9.6, country: 4, province: 5.6 });
	expect(sums.total).toBe(89.6);
	expect(sums.setTax({ components: [{ id: "country", rate: 5 }] }).total).toBe(80);
});

it("asks for a deposit of the total, to the last digit", () => {
	const sums = new FinancialCalculator().setLineItems([{ cost: 10.01 }]);
	expect(sums.setDeposit(33, PERCENT).depositAmount).toBeCloseTo(3.3033, 10);
	expect(sums.setDeposit(5).depositAmount).toBe(5);
});

it("totals 500 lines before the next frame", () => {
	const lines = Array.from({ length: 500 }, (_, at) => ({ cost: at / 7, isTaxable: at % 2 === 0 }));
	const total = () =>
		new FinancialCalculator()
			.setLineItems(lines)
			.setDiscount(10, PERCENT)
			.setTax({ totalRate: { id: "sales", rate: 5 } }).total;
	total();
	const start = performance.now();
	for (let run = 0; run < 20; run++) total();
	expect((performance.now() - start) / 20).toBeLessThan(5);
});

it("agrees with the service on any document", () => {
	const unlike: Case[] = [];
	for (let seed = 1; seed <= 3000; seed++) {
		const pick = (below: number) => ((seed * 7_919 + below * 104_729) % 99_991) % below;
		const bill: Case = {
			what: "",
			taxed: [(1 + pick(3)) * (pick(40_000) / 100)].map((cost) => Number(cost.toFixed(2))),
			untaxed: seed % 3 ? [] : [pick(9_000) / 100],
			discount: [pick(30), PERCENT],
			tax: [5, 6, 8.25, 13][seed % 4],
			gives: [0, 0, 0, 0],
		};
		const { subtotal, discountAmount, taxesDue, total, balance } = calculatorOf(bill);
		const phones = [subtotal, discountAmount, taxesDue?.total, total, balance];
		if (String(phones) !== String(billedByService(bill))) unlike.push(bill);
	}
	expect(unlike).toEqual([]);
});
