import { getTaxRate, toInvoiceLineItem } from "@/features/LineItem";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { buildInvoiceCreateInputFromFormState } from "./createInput";
import { getInvoiceTotals } from "./derivedState";
import {
	createInitialInvoice,
	DEFAULT_FORM_STATE,
	getClientTaxRate,
	type InvoiceCreateFormState,
} from "./formState";

const rate = (tax: number) => ({ id: `${tax}`, name: "", label: "", tax });
const usual = { ...rate(5), description: null, default: true, qboTaxType: null };
const nothing = {
	allowPaymentToggling: false,
	showReviewRequest: false,
	briskoPaymentsEnabled: false,
	timeZone: "Australia/Sydney",
};
const build = (values: Partial<InvoiceCreateFormState>, more = {}) =>
	buildInvoiceCreateInputFromFormState(
		{ ...DEFAULT_FORM_STATE, ...values },
		{ ...nothing, ...more },
	);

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
	expect(getInvoiceTotals({ lineItems, discount, taxRate: rate(5) })).toMatchObject({
		taxToApply: tax,
		total,
	});
});

it.each([
	["his only property is", [{ taxRate: rate(8) }], 8],
	["his only property is: not at all", [{ taxRate: null }], undefined],
	["the business usually does, with two properties", [{ taxRate: rate(8) }, {}], 5],
])("taxes a client as %s", (_, properties, expected) => {
	expect(getClientTaxRate({ properties }, { defaultTaxRate: usual })?.tax).toBe(expected);
});

it("bills the selected client, not a new one from an earlier attempt", () => {
	const selectedClient = { id: "picked" } as InvoiceCreateFormState["selectedClient"];
	expect(build({ selectedClient, createdClientId: "made" }).clientId).toBe("picked");
	expect(build({ createdClientId: "made" }).clientId).toBe("made");
});

it("sends the exact cost of a line item, from which its unit price can be calculated", () => {
	const line = { id: "hours", name: "Hours", quantity: 0.25, unitPrice: 85.5 };
	const [sent] = build({ lineItems: [toInvoiceLineItem(line)] }).lineItems;
	expect((sent?.cost ?? 0) / 0.25).toBe(85.5);
});

it("sends a date only while its select is set to custom", () => {
	const day = new Date("2027-02-28T13:00:00Z");
	const hidden = build({ dueDate: day, issuedDate: day, invoiceNet: "30" });
	expect(hidden.dueDetails).toEqual({ dueDate: undefined, invoiceNet: 30 });
	expect(hidden.issuedDate).toBeUndefined();
	const chosen = build({ dueDate: day, invoiceNet: "custom" });
	expect(chosen.dueDetails).toEqual({ dueDate: "2027-03-01T01:00:00.000Z", invoiceNet: undefined });
});

it("leaves out settings that the user couldn't see", () => {
	const choices = ["allowPortelloAchPayments", "allowPartialPayments", "allowReviewRequest"];
	const shown = {
		allowPaymentToggling: true,
		showReviewRequest: true,
		briskoPaymentsEnabled: true,
	};
	expect(choices.filter((name) => name in build({}))).toEqual([]);
	expect(choices.filter((name) => name in build({}, shown))).toEqual(choices);
});

it("starts with the opening screen's values, or else with the account's defaults", () => {
	const account = { defaultInvoiceNet: 0, defaultTaxRate: usual };
	const begin = (initialInvoice = {}) =>
		createInitialInvoice({ account, customFieldConfigurations: [], initialInvoice });
	expect(begin()).toMatchObject({ invoiceNet: "0", subject: "", taxRate: { tax: 5 } });
	expect(begin({ taxRate: rate(7), lineItems: undefined })).toMatchObject({
		taxRate: { tax: 7 },
		lineItems: [],
	});
	// The work is on a property without tax, which overrides the business's default.
	const untaxed = getTaxRate({ quote: null, property: { taxRate: null } });
	expect(begin({ taxRate: untaxed }).taxRate).toBeNull();
});

it.each([
	["the quote's", { taxRate: 7 }, 7],
	["none, if the quote has none", { taxRate: null }, null],
	["the property's, if the quote's wasn't queried", {}, 5],
	["the property's without a quote", null, 5],
])("bills a job with the tax that was agreed on: %s", (_, quote, expected) => {
	expect(getTaxRate<number>({ quote, property: { taxRate: 5 } })).toBe(expected);
});
