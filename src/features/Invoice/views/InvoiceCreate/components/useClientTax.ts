import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useAccountContext } from "@/providers/Account";
import { getClientTaxRate, type InvoiceCreateFormState, useWatchInvoice } from "../formState";

/**
 * Taxes the invoice as each newly picked client is, and as the business usually does once he is out again,
 * also while the next one is on his way: the app may end then, and somebody else be typed into the draft.
 * The one whom the form began with, or came back with from a draft, changes nothing: somebody may have
 * chosen another tax for him, or taken it away.
 */
export function useClientTax(knownClientId: string | undefined): void {
	const { setValue } = useFormContext<InvoiceCreateFormState>();
	const { account } = useAccountContext();
	const [selected] = useWatchInvoice({ name: ["selectedClient"] });
	const client = useClientQuery(selected?.id).data?.client;
	const settledFor = useRef(knownClientId);
	/** A draft's client is in the form only after its first frame. */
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
