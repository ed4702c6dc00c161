import { CostModifierTypeEnum } from "@/graphql/enums";
import { getInvoiceTotals } from "./derivedState";

const taxRate = { id: "5", name: "", label: "", tax: 5 };

it.each([
	[
		"a share of all",
		100,
		50,
		{ discountRate: 10, discountType: CostModifierTypeEnum.PERCENT },
		5,
		140,
	],
	[
		"a sum larger than what isn't taxed",
		100,
		10,
		{ discountRate: 30, discountType: CostModifierTypeEnum.UNIT },
		4,
		84,
	],
])("subtracts %s from untaxed line items first", (_, taxed, untaxed, discount, tax, total) => {
	const lineItems = [
		{ id: "1", name: "", cost: taxed, taxable: true },
		{ id: "2", name: "", cost: untaxed, taxable: false },
	];
	expect(getInvoiceTotals({ lineItems, discount, taxRate })).toMatchObject({
		taxToApply: tax,
		total,
	});
});
