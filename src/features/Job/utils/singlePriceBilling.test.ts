import {
	BillingFrequencyEnum,
	BillingStrategy,
	JobStatusTypeEnum as Status,
} from "@/graphql/enums";
import { getSinglePriceBilling } from "./singlePriceBilling";

const billedJob = {
	total: 500,
	billingType: BillingStrategy.FIXED_PRICE,
	invoiceSchedule: { billingFrequency: BillingFrequencyEnum.ON_COMPLETION },
	invoices: { nodes: [{ amounts: { subtotal: 200 } }, { amounts: { subtotal: 300 } }] },
};

it.each([
	["is billed completely", {}, true],
	["has got more work since", { total: 520 }, false],
	["is closed after its invoice was lowered", { total: 520, jobStatus: Status.ARCHIVED }, true],
	["is only to be closed after that", { total: 520, jobStatus: Status.ACTION_REQUIRED }, true],
	["waits for an invoice", { total: 520, jobStatus: Status.REQUIRES_INVOICING }, false],
	[
		"is closed without a reminder",
		{
			total: 520,
			jobStatus: Status.ARCHIVED,
			invoiceSchedule: { billingFrequency: BillingFrequencyEnum.NEVER },
		},
		false,
	],
	["has no invoice", { total: 0, invoices: { nodes: [] } }, false],
	["repeats", { visitSchedule: { recurrenceSchedule: {} } }, false],
	[
		"is billed by the month",
		{ invoiceSchedule: { billingFrequency: BillingFrequencyEnum.PERIODIC } },
		false,
	],
	["is billed by visit", { billingType: BillingStrategy.VISIT_BASED }, false],
	["is billed in parts", { progressInvoicingSchedule: {} }, false],
	["has a price that the user may not see", { total: undefined }, false],
])(
	"of a job that %s, it knows that a further invoice would be a second one: %p",
	(_, more, expected) => {
		expect(Boolean(getSinglePriceBilling({ ...billedJob, ...more }))).toBe(expected);
	},
);
