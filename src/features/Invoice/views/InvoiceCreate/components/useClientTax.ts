import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useAccountContext } from "@/providers/Account";
import { fillIn, suggest } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { getClientTaxRate, type InvoiceCreateFormState, useWatchInvoice } from "../formState";

/**
 * Applies the selected client's tax, unless the user has chosen or removed the tax. Without a client, the default tax
 * applies, even while the next client is loading: the app may end then, and the draft be used for a new client.
 * The invoice of a job has the job's tax.
 */
export function useClientTax(draftClientId: string | undefined): void {
	const form = useLatest(useFormContext<InvoiceCreateFormState>());
	const { account } = useAccountContext();
	const [selected, jobId, visitIds] = useWatchInvoice({
		name: ["selectedClient", "jobId", "visitIds"],
	});
	const clientId = selected?.id;
	const client = useClientQuery(clientId).data?.client ?? undefined;
	const isKnown = client?.id === clientId;
	const isOfJob = Boolean(jobId || visitIds?.length);
	useEffect(() => {
		if (!isKnown || isOfJob) return;
		const taxRate = getClientTaxRate(client, account);
		// A tax restored from the draft counts as the user's choice, unless it equals the client's.
		if (clientId && clientId === draftClientId) fillIn(form.current, { taxRate });
		else suggest(form.current, { taxRate });
	}, [isKnown, isOfJob, client, clientId, draftClientId, account]);
}
