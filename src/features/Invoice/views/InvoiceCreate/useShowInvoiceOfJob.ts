import { StackActions, useNavigation } from "@react-navigation/native";
import { type RefObject, useState } from "react";
import {
	INVOICE_CREATE_ROUTE,
	INVOICE_STACK_ROUTE,
	INVOICE_VIEW_ROUTE,
	open,
} from "@/navigation/routes";
import type { FormHandle } from "@/tessaline";
import { trackQuickCreate } from "../../utils/trackQuickCreate";
import type { InvoiceCreateFormState } from "./formState";
import type { InvoiceOfJob } from "./params";

/**
 * Shows the invoice that was made from one of the client's jobs, or the form for it. If the user has filled in more than
 * the client here, this form stays open below.
 */
export function useShowInvoiceOfJob(
	formRef: RefObject<FormHandle<InvoiceCreateFormState> | null>,
): (invoiceOfJob: InvoiceOfJob) => void {
	const navigation = useNavigation();

	function showCreatedInvoice(params: { invoiceId: string }, hasInput: boolean): void {
		trackQuickCreate("Invoice generated via invoice quick create");
		if (!hasInput) {
			open(INVOICE_VIEW_ROUTE, params);
			return;
		}
		open(INVOICE_CREATE_ROUTE);
		open(INVOICE_STACK_ROUTE, { screen: INVOICE_VIEW_ROUTE, params });
	}

	function showFormOfJob(
		params: Extract<InvoiceOfJob, { initialInvoice: object }>,
		hasInput: boolean,
	): void {
		open(INVOICE_CREATE_ROUTE);
		const openForm = hasInput ? StackActions.push : StackActions.replace;
		navigation.dispatch(openForm(INVOICE_CREATE_ROUTE, params));
	}

	// Never changes, so that the form's memoised sections aren't rendered again.
	const [showInvoiceOfJob] = useState(() => (invoiceOfJob: InvoiceOfJob): void => {
		const { selectedClient: _, ...otherChanges } = formRef.current?.getChanges() ?? {};
		const hasInput = Object.keys(otherChanges).length > 0;
		if (!hasInput) formRef.current?.discard();
		if ("invoiceId" in invoiceOfJob) showCreatedInvoice(invoiceOfJob, hasInput);
		else showFormOfJob(invoiceOfJob, hasInput);
	});
	return showInvoiceOfJob;
}
