import {
	BillingFrequencyEnum,
	BillingStrategy,
	JobStatusTypeEnum as Status,
} from "@/graphql/enums";
import { getJobActions } from "./jobActions";
import { JobLineItemListOperations } from "./jobLineItems";
import { getProgressInvoicingErrorType, getScheduleValidationState } from "./progressInvoicing";
import { getSinglePriceBilling } from "./singlePriceBilling";

type Row = [amount: number, billed?: number];

const jobWith = (mode: string, total: number, rows: Row[], more: object = {}) => ({
	total,
	progressInvoicingSchedule: {
		mode,
		...more,
		scheduledInvoices: {
			nodes: rows.map(([amount, subtotal]) => ({
				amount,
				invoice: subtotal === undefined ? null : { amounts: { subtotal, total: subtotal } },
			})),
		},
	},
});

const thirds = (...billed: number[]): Row[] => [0, 1, 2].map((at) => [999.99, billed[at]]);

it.each([
	["thirds that add up only in cents", jobWith("amount", 2999.97, thirds()), undefined],
	["the same, two of them billed", jobWith("amount", 2999.97, thirds(999.99, 999.99)), undefined],
	[
		"all of them billed",
		jobWith("amount", 2999.97, thirds(999.99, 999.99, 999.99)),
		"jobTotalEqualToGeneratedInvoices",
	],
	[
		"something added to them",
		jobWith("amount", 3499.97, thirds(999.99, 999.99, 999.99)),
		undefined,
	],
	["a cent too much", jobWith("amount", 2999.96, thirds()), "scheduleInvalid"],
	["tax on top", jobWith("amount", 1000, [[500], [600]], { taxAmount: 100 }), undefined],
	["a discount", jobWith("amount", 1000, [[500], [500]], { discountAmount: 1 }), "scheduleInvalid"],
	[
		"more billed than there is",
		jobWith("amount", 1000, [[700, 700], [400, 400], [1]]),
		"jobTotalInvalid",
	],
	["shares before the first invoice", jobWith("percent", 1000, [[700], [700]]), undefined],
	["shares after it", jobWith("percent", 1000, [[700, 700], [700]]), "scheduleInvalid"],
	["no schedule", { total: 0 }, undefined],
])("of %s it says %p", (_, job, expected) => {
	expect(getProgressInvoicingErrorType(job)).toBe(expected);
	const schedule = "progressInvoicingSchedule" in job && job.progressInvoicingSchedule;
	if (!schedule) return;
	const state = getScheduleValidationState(schedule, schedule.scheduledInvoices.nodes, job);
	expect(state.isJobTotalInvalid).toBe(expected === "jobTotalInvalid");
	expect(state.isInvalidSchedule).toBe(expected === "scheduleInvalid");
});

it.each([
	["work that was added after the first part", jobWith("amount", 1550, [[500, 500], [500]]), true],
	[
		"thirds of which each lacks a cent",
		jobWith("amount", 1000, [[333.33], [333.33], [333.33]]),
		false,
	],
	[
		"shares, which follow the job until one is billed",
		jobWith("percent", 1550, [[500], [500]]),
		false,
	],
	["shares after that", jobWith("percent", 1550, [[500, 500], [500]]), true],
	[
		"work that was added to the first part's invoice",
		jobWith("amount", 1550, [[500, 1050], [500]]),
		false,
	],
])("of %s it says that some is in no instalment: %p", (_, job, expected) => {
	const schedule = job.progressInvoicingSchedule;
	const state = getScheduleValidationState(schedule, schedule.scheduledInvoices.nodes, job);
	expect(state.isScheduleTooLow).toBe(expected);
	expect(getProgressInvoicingErrorType(job)).toBeUndefined();
});

it("work that was added after the instalments is billed with an invoice of its own", () => {
	const schedule = jobWith("amount", 1550, [
		[500, 500],
		[500, 500],
	]);
	const invoice = (id: string, total: number) => ({ id, amounts: { subtotal: total, total } });
	const rows = schedule.progressInvoicingSchedule.scheduledInvoices.nodes.map((row, at) => ({
		...row,
		invoice: invoice(`part ${at}`, 500),
	}));
	const progressInvoicingSchedule = { mode: "amount", scheduledInvoices: { nodes: rows } };
	const parts = rows.map((row) => row.invoice);
	const job = { total: 1550, progressInvoicingSchedule, invoices: { nodes: parts } };
	expect(getProgressInvoicingErrorType(job)).toBeUndefined();
	const billed = { ...job, invoices: { nodes: [...parts, invoice("rooms", 550)] } };
	expect(getProgressInvoicingErrorType(billed)).toBe("jobTotalEqualToGeneratedInvoices");
	expect(getScheduleValidationState(progressInvoicingSchedule, rows, billed).isScheduleTooLow).toBe(
		false,
	);
});

const billedOnce = {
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
		expect(Boolean(getSinglePriceBilling({ ...billedOnce, ...more }))).toBe(expected);
	},
);

const all = {
	canEditJobs: true,
	canDeleteJobs: true,
	canViewVisits: true,
	canCreateInvoices: true,
	canViewPricing: true,
};
const sent = { bookingConfirmationSentAt: "2026-04-30T15:00:00.000Z" };
const closed = { completedAt: "2026-04-30T15:00:00.000Z" };

it.each([
	[Status.ACTION_REQUIRED, {}, {}, "closeJob - generateInvoice collectSignature deleteJob"],
	[Status.ARCHIVED, closed, {}, "reopenJob - generateInvoice collectSignature deleteJob"],
	[
		Status.LATE,
		sent,
		{},
		"goToVisits - resendBookingConfirmation generateInvoice closeJob collectSignature deleteJob",
	],
	[
		Status.LATE,
		{},
		{ canViewVisits: false },
		"- sendBookingConfirmation generateInvoice closeJob collectSignature deleteJob",
	],
	[
		Status.TODAY,
		{},
		{},
		"sendBookingConfirmation - goToVisits generateInvoice closeJob collectSignature deleteJob",
	],
	[
		Status.UPCOMING,
		sent,
		{},
		"- goToVisits resendBookingConfirmation generateInvoice closeJob collectSignature deleteJob",
	],
	[Status.REQUIRES_INVOICING, closed, {}, "generateInvoice collectSignature reopenJob deleteJob"],
	[
		Status.REQUIRES_INVOICING,
		{},
		{ canViewPricing: false },
		"collectSignature closeJob sendBookingConfirmation deleteJob",
	],
	[Status.UNSCHEDULED, {}, { canEditJobs: false }, "goToVisits - generateInvoice - - deleteJob"],
	["something new" as Status, {}, {}, ""],
])("a job that is %s %p offers %p: %s", (jobStatus, state, rights, expected) => {
	const actions = getJobActions({ jobStatus, ...state }, { ...all, ...rights });
	expect(actions.map((action) => action ?? "-").join(" ")).toBe(expected);
});

it.each([
	[
		{ quantity: "", unitPrice: null },
		{ quantity: 1, unitPrice: 0, cost: 0 },
	],
	[
		{ quantity: "3", unitPrice: 19.99 },
		{ quantity: 3, unitPrice: 19.99, cost: 59.97 },
	],
	[
		{ quantity: 0, unitPrice: 5 },
		{ quantity: 0, unitPrice: 5, cost: 0 },
	],
])("builds a line item from %p", (typed, expected) => {
	expect(JobLineItemListOperations.build({ name: "Hedge", ...typed })).toMatchObject({
		...expected,
		id: expect.any(String),
		category: "SERVICE",
	});
});
