import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useAccountContext } from "@/providers/Account";
import { getClientTaxRate, type InvoiceCreateFormState, useWatchInvoice } from "../formState";

/**
 * Applies the tax of each newly selected client. Once a client is deselected, the default tax applies, even while the
 * next client is loading: the app may end then, and the draft be used for a new client.
 * The client that the form or its draft started with changes nothing, since the user may have chosen another tax.
 */
export function useClientTax(knownClientId: string | undefined): void {
	const { setValue } = useFormContext<InvoiceCreateFormState>();
	const { account } = useAccountContext();
	const [selected] = useWatchInvoice({ name: ["selectedClient"] });
	const client = useClientQuery(selected?.id).data?.client;
	const settledFor = useRef(knownClientId);
	/** A draft's client is in the form only after the first render. */
	const wasThere = useRef(false);
	useEffect(() => {
		const clientId = selected?.id;
		if (clientId) wasThere.current = true;
		if (!wasThere.current || clientId === settledFor.current) return;
		if (client?.id !== clientId) return;
		settledFor.current = clientId;
		setValue("taxRate", getClientTaxRate(client, account), { shouldDirty: true });
	}, [client, selected?.id, account, setValue]);
}
