import { CostModifierTypeEnum } from "@/graphql/enums";
import { idOf } from "../../../../../service/core/records";
import type { Row } from "../../../../../service/core/types";
import { amountsOf } from "../../../../../service/features/LineItem/amounts";
import { getQuoteTotals } from "./derivedState";

/** A seeded generator, so that each run has the same numbers. */
function createRandom(seed: number) {
	let state = seed;
	return (below: number) => {
		state = (state * 48271) % 2147483647;
		return state % below;
	};
}

const taxRate = { id: idOf("TaxRate", "any"), name: "", label: "", default: false };

/** The amounts that the stand-in service calculates for the same quote. */
function ofService(lineItems: object[], discount: object | null, tax: number) {
	const rows = {
		where: (type: string) => (type === "QuoteLineItem" ? lineItems : []),
		get: () => ({ tax }),
	};
	const quote = { __typename: "Quote", id: "1", taxRateId: taxRate.id, discount } as unknown as Row;
	return amountsOf(rows as unknown as Parameters<typeof amountsOf>[0], quote);
}

it("shows the service's totals to the cent", () => {
	const random = createRandom(42);
	for (let round = 0; round < 5000; round++) {
		const lineItems = Array.from({ length: 1 + random(8) }, () => {
			const quantity = (1 + random(1600)) / [1, 2, 4, 100][random(4)]!;
			const unitPrice = random(30000) / 100;
			return {
				id: "",
				name: "",
				quantity,
				unitPrice,
				cost: quantity * unitPrice,
				taxable: random(4) > 0,
				optional: random(5) === 0,
				recommended: random(2) === 0,
			};
		});
		const tax = random(15000) / 1000;
		const discountType = random(2) ? ("Percent" as const) : ("Unit" as const);
		const discountRate = random(5000) / 100;
		const shown = getQuoteTotals({
			lineItems,
			choiceSets: [],
			discount: { discountRate, discountType },
			taxRate: { ...taxRate, tax },
		});
		const real = ofService(lineItems, { rate: discountRate, type: discountType }, tax);
		expect({ round, ...shown }).toMatchObject({
			round,
			subtotal: real.subtotal,
			discountToApply: real.discountAmount,
			taxToApply: real.taxAmount,
			total: real.total,
		});
	}
});

it("treats a discount without a type as a percentage", () => {
	const line = { id: "", name: "", quantity: 1, unitPrice: 200, cost: 200 };
	const { total } = getQuoteTotals({
		lineItems: [line],
		choiceSets: [],
		discount: { discountRate: 10 },
	});
	expect(total).toBe(180);
});

it.each([
	["doubles can't add", [0.05, 0.3, 0.1], 10, { taxToApply: 0.05, total: 0.5 }],
	["cost less than the deposit", [20], 0, { total: 20, depositAmount: 20 }],
])("totals lines that %s", (_, costs, tax, expected) => {
	const lineItems = costs.map((cost) => ({
		id: "",
		name: "",
		quantity: 1,
		unitPrice: cost,
		cost,
		taxable: true,
	}));
	const deposit = { rate: 25, type: CostModifierTypeEnum.UNIT };
	const totals = getQuoteTotals({
		lineItems,
		choiceSets: [],
		deposit,
		taxRate: { ...taxRate, tax },
	});
	expect(totals).toMatchObject(expected);
});
