import {
	CLIENT_CREATE_ROUTE,
	INVOICE_CREATE_ROUTE,
	JOB_CREATE_ROUTE,
	JobCreateSourceEnum,
	open,
	POS_CLIENT_CREATE_ROUTE,
	POS_EXPERIMENT_ROUTE,
	QUOTE_CREATE_ROUTE,
	REQUEST_CREATE_ROUTE,
} from "@/navigation/routes";
import type { WorkListType } from "../workLists";

/** Opens the form for the first record of an empty list. */
export function createFromList(list: WorkListType): void {
	if (list === "CLIENTS") open(CLIENT_CREATE_ROUTE);
	if (list === "REQUESTS") open(REQUEST_CREATE_ROUTE);
	if (list === "QUOTES") open(QUOTE_CREATE_ROUTE, {});
	if (list === "JOBS")
		open(JOB_CREATE_ROUTE, { source: JobCreateSourceEnum.DEFAULT, useFormCache: true });
	if (list === "INVOICES") open(INVOICE_CREATE_ROUTE, {});
	if (list === "POS_CLIENTS") open(POS_CLIENT_CREATE_ROUTE);
	if (list === "POS_PAYMENTS") open(POS_EXPERIMENT_ROUTE, { isDemo: false });
}
