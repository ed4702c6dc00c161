import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useAccountContext } from "@/providers/Account";
import { suggestValues } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { getClientTaxRate, type InvoiceCreateFormState, useWatchInvoice } from "../formState";

/**
 * Applies the selected client's tax, unless the user has chosen or removed the tax. Without a client, the default tax
 * applies, even while the next client is loading: the app may end then, and the draft be used for a new client.
 * The invoice of a job has the job's tax.
 */
export function useClientTax(): void {
	const form = useLatest(useFormContext<InvoiceCreateFormState>());
	const { account } = useAccountContext();
	const [selected, jobId, visitIds, held] = useWatchInvoice({
		name: ["selectedClient", "jobId", "visitIds", "taxRate"],
	});
	const clientId = selected?.id;
	const client = useClientQuery(clientId, "cache-and-network").data?.client ?? undefined;
	const isKnown = client?.id === clientId;
	const isOfJob = Boolean(jobId || visitIds?.length);
	// biome-ignore lint/correctness/useExhaustiveDependencies: the form may have filled in a later tax of the first client
	useEffect(() => {
		if (!isKnown || isOfJob) return;
		suggestValues(form.current, { taxRate: getClientTaxRate(client, account) });
	}, [isKnown, isOfJob, client, account, held?.id]);
}
