import { getTaxRate } from "@/features/LineItem";
import { createInitialInvoice, getClientTaxRate } from "./formState";

const createTaxRate = (tax: number) => ({ id: `${tax}`, name: "", label: "", tax });
const defaultTaxRate = { ...createTaxRate(5), description: null, default: true, qboTaxType: null };

it.each([
	["his only property is", [{ taxRate: createTaxRate(8) }], 8],
	["his only property is: not at all", [{ taxRate: null }], undefined],
	["the business usually does, with two properties", [{ taxRate: createTaxRate(8) }, {}], 5],
])("taxes a client as %s", (_, properties, expected) => {
	expect(getClientTaxRate({ properties }, { defaultTaxRate })?.tax).toBe(expected);
});

it("starts with the opening screen's values, or else with the account's defaults", () => {
	const account = { defaultInvoiceNet: 0, defaultTaxRate };
	const createInvoice = (initialInvoice = {}) =>
		createInitialInvoice({ account, customFieldConfigurations: [], initialInvoice });
	expect(createInvoice()).toMatchObject({ invoiceNet: "0", subject: "", taxRate: { tax: 5 } });
	expect(createInvoice({ taxRate: createTaxRate(7), lineItems: undefined })).toMatchObject({
		taxRate: { tax: 7 },
		lineItems: [],
	});
	// The work is on a property without tax, which overrides the business's default.
	const untaxed = getTaxRate({ quote: null, property: { taxRate: null } });
	expect(createInvoice({ taxRate: untaxed }).taxRate).toBeNull();
});

it.each([
	["the quote's", { taxRate: 7 }, 7],
	["none, if the quote has none", { taxRate: null }, null],
	["the property's, if the quote's wasn't queried", {}, 5],
	["the property's without a quote", null, 5],
])("bills a job with the tax that was agreed on: %s", (_, quote, expected) => {
	expect(getTaxRate<number>({ quote, property: { taxRate: 5 } })).toBe(expected);
});
