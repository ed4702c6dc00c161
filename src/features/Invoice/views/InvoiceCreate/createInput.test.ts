import { toInvoiceLineItem } from "@/features/LineItem";
import { buildInvoiceCreateInputFromFormState } from "./createInput";
import { DEFAULT_FORM_STATE, type InvoiceCreateFormState } from "./formState";

const hiddenSettings = {
	allowPaymentToggling: false,
	showReviewRequest: false,
	briskoPaymentsEnabled: false,
	timeZone: "Australia/Sydney",
};
const buildInput = (values: Partial<InvoiceCreateFormState>, settings = {}) =>
	buildInvoiceCreateInputFromFormState(
		{ ...DEFAULT_FORM_STATE, ...values },
		{ ...hiddenSettings, ...settings },
	);

it("bills the selected client, not a new one from an earlier attempt", () => {
	const selectedClient = { id: "picked" } as InvoiceCreateFormState["selectedClient"];
	expect(buildInput({ selectedClient, createdClientId: "made" }).clientId).toBe("picked");
	expect(buildInput({ createdClientId: "made" }).clientId).toBe("made");
});

it("sends the exact cost of a line item, from which its unit price can be calculated", () => {
	const lineItem = { id: "hours", name: "Hours", quantity: 0.25, unitPrice: 85.5 };
	const [sentItem] = buildInput({ lineItems: [toInvoiceLineItem(lineItem)] }).lineItems;
	expect((sentItem?.cost ?? 0) / 0.25).toBe(85.5);
});

it("sends a date only while its select is set to custom", () => {
	const day = new Date("2027-02-28T13:00:00Z");
	const presetInput = buildInput({ dueDate: day, issuedDate: day, invoiceNet: "30" });
	expect(presetInput.dueDetails).toEqual({ dueDate: undefined, invoiceNet: 30 });
	expect(presetInput.issuedDate).toBeUndefined();
	const customInput = buildInput({ dueDate: day, invoiceNet: "custom" });
	expect(customInput.dueDetails).toEqual({
		dueDate: "2027-03-01T01:00:00.000Z",
		invoiceNet: undefined,
	});
});

it("leaves out settings that the user couldn't see", () => {
	const settingNames = ["allowPortelloAchPayments", "allowPartialPayments", "allowReviewRequest"];
	const visibleSettings = {
		allowPaymentToggling: true,
		showReviewRequest: true,
		briskoPaymentsEnabled: true,
	};
	expect(settingNames.filter((name) => name in buildInput({}))).toEqual([]);
	expect(settingNames.filter((name) => name in buildInput({}, visibleSettings))).toEqual(
		settingNames,
	);
});
