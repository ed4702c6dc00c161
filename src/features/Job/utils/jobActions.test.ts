import { JobStatusTypeEnum as Status } from "@/graphql/enums";
import { getJobActions } from "./jobActions";

const allPermissions = {
	canEditJobs: true,
	canDeleteJobs: true,
	canViewVisits: true,
	canCreateInvoices: true,
	canViewPricing: true,
};
const sentConfirmation = { bookingConfirmationSentAt: "2026-04-30T15:00:00.000Z" };
const closedJob = { completedAt: "2026-04-30T15:00:00.000Z" };

it.each([
	[Status.ACTION_REQUIRED, {}, {}, "closeJob - generateInvoice collectSignature deleteJob"],
	[Status.ARCHIVED, closedJob, {}, "reopenJob - generateInvoice collectSignature deleteJob"],
	[
		Status.LATE,
		sentConfirmation,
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
		sentConfirmation,
		{},
		"- goToVisits resendBookingConfirmation generateInvoice closeJob collectSignature deleteJob",
	],
	[
		Status.REQUIRES_INVOICING,
		closedJob,
		{},
		"generateInvoice collectSignature reopenJob deleteJob",
	],
	[
		Status.REQUIRES_INVOICING,
		{},
		{ canViewPricing: false },
		"collectSignature closeJob sendBookingConfirmation deleteJob",
	],
	[Status.UNSCHEDULED, {}, { canEditJobs: false }, "goToVisits - generateInvoice - - deleteJob"],
	["something new" as Status, {}, {}, ""],
])("a job that is %s %p offers %p: %s", (jobStatus, state, rights, expected) => {
	const actions = getJobActions({ jobStatus, ...state }, { ...allPermissions, ...rights });
	expect(actions.map((action) => action ?? "-").join(" ")).toBe(expected);
});
