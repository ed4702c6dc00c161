import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { getNetDays } from "../../components/InvoiceDetailsInputs/SelectPaymentDue";
import {
	type InvoiceDetailsFormState,
	toFormState,
	toInvoiceDetailsChange,
} from "./invoiceDetailsForm";

const zone = "America/Los_Angeles";
const details = { customFields: [], subject: " Hedges " };

const getChange = (
	valuesBefore: InvoiceDetailsFormState,
	changes: Partial<InvoiceDetailsFormState>,
	invoiceStatus?: InvoiceStatusTypeEnum,
) => {
	const values = { ...valuesBefore, ...changes };
	return toInvoiceDetailsChange({ changes, valuesBefore, values, invoiceStatus }, zone);
};

it.each([
	["America/Los_Angeles", "20:00", "19:00"],
	["Europe/London", "12:00", "11:00"],
	["Australia/Sydney", "01:00", "01:00"],
])("sends the same day back from %s, in UTC too", (timeZone, issued, due) => {
	const dates = { issuedDate: "2027-03-01", dueDate: "2027-03-31" };
	const form = toFormState({ ...details, ...dates }, timeZone);
	const submission = {
		changes: { issuedDate: form.issuedDate },
		valuesBefore: form,
		values: form,
	};
	expect(toInvoiceDetailsChange(submission, timeZone)).toEqual({
		issuedDate: `2027-03-01T${issued}:00.000Z`,
		dueDetails: { dueDate: `2027-03-31T${due}:00.000Z`, invoiceNet: undefined },
	});
});

it("leaves out unchanged fields, and dates whose select isn't set to custom", () => {
	const form = toFormState({ ...details, invoiceNet: 0, dueDate: "2027-03-31" }, zone);
	const issuedDate = new Date("2027-03-01T08:00:00Z");
	expect(getChange(form, { issuedDate })).toEqual({
		dueDetails: { invoiceNet: 0, dueDate: undefined },
		issuedDate: null,
	});
	// An invoice that was paid before it was sent has no select, only the date.
	expect(getChange(form, { issuedDate }, InvoiceStatusTypeEnum.PAID).issuedDate).toBe(
		"2027-03-01T20:00:00.000Z",
	);
	expect(getChange(form, { invoiceTitle: " Lawn " })).toEqual({ subject: "Lawn" });
});

it.each([
	[60, [0, 15, 30, 45, 60]],
	[7, [0, 7, 15, 30, 45]],
	[30, [0, 15, 30, 45]],
])("lists an account's default of %i days among the usual ones", (own, days) => {
	expect(getNetDays(own)).toEqual(days);
});
