import { useMemo } from "react";
import { useScreenRights } from "@/hooks/useScreenRights";
import {
	CLIENT_CREATE_ROUTE,
	EXPENSE_CREATE_ROUTE,
	INVOICE_CREATE_ROUTE,
	JOB_CREATE_ROUTE,
	QUOTE_CREATE_ROUTE,
	REQUEST_CREATE_ROUTE,
	TASK_CREATE_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";

/** Which records the user may create. */
export function useCreateRights() {
	const { can } = useAuthorize();
	const { mayOpen } = useScreenRights();
	return useMemo(
		() => ({
			clients: mayOpen(CLIENT_CREATE_ROUTE),
			requests: mayOpen(REQUEST_CREATE_ROUTE),
			quotes: mayOpen(QUOTE_CREATE_ROUTE),
			jobs: mayOpen(JOB_CREATE_ROUTE),
			invoices: mayOpen(INVOICE_CREATE_ROUTE),
			/** Payments at a point of sale. */
			payments: can("createPOSPayments"),
			tasks: mayOpen(TASK_CREATE_ROUTE),
			expenses: mayOpen(EXPENSE_CREATE_ROUTE),
		}),
		[can, mayOpen],
	);
}
