import { VisitActionUponComplete as Choice } from "@/graphql/enums";
import { getCompletionChoices } from "./completionChoices";

const choicesWithInvoice = [
	Choice.CLOSE_JOB_INVOICE_NOW,
	Choice.CLOSE_JOB_INVOICE_LATER,
	Choice.LEAVE_JOB_OPEN,
];

it.each([
	["everything", choicesWithInvoice, true, true, choicesWithInvoice],
	[
		"no invoices",
		choicesWithInvoice,
		true,
		false,
		[Choice.CLOSE_JOB_INVOICE_LATER, Choice.LEAVE_JOB_OPEN],
	],
	[
		"invoices, but no jobs",
		choicesWithInvoice,
		false,
		true,
		[Choice.INVOICE_NOW, Choice.INVOICE_LATER],
	],
	["neither", choicesWithInvoice, false, false, []],
	["only invoices, for a paid job", [Choice.CLOSE_JOB, Choice.LEAVE_JOB_OPEN], false, true, []],
])(
	"after a job's last visit, who may change %s gets the choices that are theirs",
	(_, actionsUponComplete, canEditJobs, canCreateInvoices, choices) => {
		const visit = { actionsUponComplete, job: { id: "job" } } as Parameters<
			typeof getCompletionChoices
		>[0];
		expect(getCompletionChoices(visit, { canEditJobs, canCreateInvoices })).toEqual(choices);
	},
);
