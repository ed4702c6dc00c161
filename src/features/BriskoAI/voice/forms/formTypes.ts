import type { RuleName } from "@/providers/Authorization";
import { FORM_NAMES, type FormName } from "../tools/catalogue";

/** The rights that each form requires, in the order in which the model sees the forms. */
const requiredRights: [FormName, RuleName[]][] = [
	[FORM_NAMES.CLIENT_CREATE, ["createClients"]],
	[FORM_NAMES.JOB_CREATE, ["createJobs"]],
	[FORM_NAMES.INVOICE_CREATE, ["createInvoices", "viewPricing"]],
	[FORM_NAMES.PROPERTY_CREATE, ["editClients"]],
	[FORM_NAMES.QUOTE_CREATE, ["createQuotes", "viewPricing"]],
	[FORM_NAMES.REQUEST_CREATE, ["createRequests"]],
	[FORM_NAMES.TASK_CREATE, ["editTasks"]],
];

export const resolveFormTypes = (can: (right: RuleName) => boolean): FormName[] =>
	requiredRights.filter(([, neededRights]) => neededRights.every(can)).map(([name]) => name);
