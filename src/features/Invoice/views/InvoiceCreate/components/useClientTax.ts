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
	const form = useFormContext<InvoiceCreateFormState>();
	const latestFormRef = useLatest(form);
	const { account } = useAccountContext();
	const [selectedClient, jobId, visitIds, taxRate] = useWatchInvoice({
		name: ["selectedClient", "jobId", "visitIds", "taxRate"],
	});
	const clientId = selectedClient?.id;
	const { data } = useClientQuery(clientId, "cache-and-network");
	const client = data?.client ?? undefined;
	// Also true if no client is selected.
	const isClientLoaded = client?.id === clientId;
	const isInvoiceOfJob = Boolean(jobId || visitIds?.length);
	// biome-ignore lint/correctness/useExhaustiveDependencies: the form may have filled in a later tax of the first client
	useEffect(() => {
		if (!isClientLoaded || isInvoiceOfJob) return;
		suggestValues(latestFormRef.current, { taxRate: getClientTaxRate(client, account) });
	}, [isClientLoaded, isInvoiceOfJob, client, account, taxRate?.id]);
}
