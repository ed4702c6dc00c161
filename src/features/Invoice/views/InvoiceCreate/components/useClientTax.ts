import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useAccountContext } from "@/providers/Account";
import { getClientTaxRate, type InvoiceCreateFormState, useWatchInvoice } from "../formState";

/**
 * Taxes the invoice as each newly picked client is. The one whom the form began with, or came back with
 * from a draft, changes nothing: somebody may have chosen another tax for him, or taken it away.
 */
export function useClientTax(knownClientId: string | undefined): void {
	const { setValue } = useFormContext<InvoiceCreateFormState>();
	const { account } = useAccountContext();
	const [selected] = useWatchInvoice({ name: ["selectedClient"] });
	const client = useClientQuery(selected?.id).data?.client;
	const settledFor = useRef(knownClientId);
	useEffect(() => {
		if (!client || client.id !== selected?.id || client.id === settledFor.current) return;
		settledFor.current = client.id;
		setValue("taxRate", getClientTaxRate(client, account), { shouldDirty: true });
	}, [client, selected?.id, account, setValue]);
}
