import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { getNetDays } from "../../components/InvoiceDetailsInputs/inputs";
import { toChange, toFormState } from "./InvoiceDetails";

const zone = "America/Los_Angeles";
const details = { customFields: [], subject: " Hedges " };

it("gives a day back as it was, by the account's clock", () => {
	const form = toFormState({ ...details, issuedDate: "2027-03-01", dueDate: "2027-03-31" }, zone);
	expect(toChange(form)).toMatchObject({
		issuedDate: "2027-03-01T08:00:00.000Z",
		dueDate: "2027-03-31T07:00:00.000Z",
		invoiceNet: undefined,
		subject: "Hedges",
	});
});

it("leaves out a date that no longer counts", () => {
	const form = toFormState({ ...details, invoiceNet: 0, dueDate: "2027-03-31" }, zone);
	const issuedDate = new Date("2027-03-01T08:00:00Z");
	expect(toChange({ ...form, issuedDate })).toMatchObject({
		invoiceNet: 0,
		dueDate: undefined,
		issuedDate: undefined,
	});
	// Paid before it was sent: there is no select, and the date is asked for.
	expect(toChange({ ...form, issuedDate }, InvoiceStatusTypeEnum.PAID).issuedDate).toBe(
		issuedDate.toISOString(),
	);
});

it.each([
	[60, [0, 15, 30, 45, 60]],
	[7, [0, 7, 15, 30, 45]],
	[30, [0, 15, 30, 45]],
])("offers an account's own %i days among the usual ones", (own, days) => {
	expect(getNetDays(own)).toEqual(days);
});
