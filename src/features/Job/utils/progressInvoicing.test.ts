import { getProgressInvoicingErrorType, getScheduleValidationState } from "./progressInvoicing";

type Row = [amount: number, billed?: number];

const createJob = (mode: string, total: number, rows: Row[], more: object = {}) => ({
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

const createThirds = (...billed: number[]): Row[] => [0, 1, 2].map((at) => [999.99, billed[at]]);

it.each([
	["thirds that add up only in cents", createJob("amount", 2999.97, createThirds()), undefined],
	[
		"the same, two of them billed",
		createJob("amount", 2999.97, createThirds(999.99, 999.99)),
		undefined,
	],
	[
		"all of them billed",
		createJob("amount", 2999.97, createThirds(999.99, 999.99, 999.99)),
		"jobTotalEqualToGeneratedInvoices",
	],
	[
		"something added to them",
		createJob("amount", 3499.97, createThirds(999.99, 999.99, 999.99)),
		undefined,
	],
	["a cent too much", createJob("amount", 2999.96, createThirds()), "scheduleInvalid"],
	["tax on top", createJob("amount", 1000, [[500], [600]], { taxAmount: 100 }), undefined],
	[
		"a discount",
		createJob("amount", 1000, [[500], [500]], { discountAmount: 1 }),
		"scheduleInvalid",
	],
	[
		"more billed than there is",
		createJob("amount", 1000, [[700, 700], [400, 400], [1]]),
		"jobTotalInvalid",
	],
	["shares before the first invoice", createJob("percent", 1000, [[700], [700]]), undefined],
	["shares after it", createJob("percent", 1000, [[700, 700], [700]]), "scheduleInvalid"],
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
	[
		"work that was added after the first part",
		createJob("amount", 1550, [[500, 500], [500]]),
		true,
	],
	[
		"thirds of which each lacks a cent",
		createJob("amount", 1000, [[333.33], [333.33], [333.33]]),
		false,
	],
	[
		"shares, which follow the job until one is billed",
		createJob("percent", 1550, [[500], [500]]),
		false,
	],
	["shares after that", createJob("percent", 1550, [[500, 500], [500]]), true],
	[
		"work that was added to the first part's invoice",
		createJob("amount", 1550, [[500, 1050], [500]]),
		false,
	],
])("of %s it says that some is in no instalment: %p", (_, job, expected) => {
	const schedule = job.progressInvoicingSchedule;
	const state = getScheduleValidationState(schedule, schedule.scheduledInvoices.nodes, job);
	expect(state.isScheduleTooLow).toBe(expected);
	expect(getProgressInvoicingErrorType(job)).toBeUndefined();
});

it("work that was added after the instalments is billed with an invoice of its own", () => {
	const schedule = createJob("amount", 1550, [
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
