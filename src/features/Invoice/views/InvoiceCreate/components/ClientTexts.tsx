import { ClientContractDisclaimerCard } from "@/components/ClientContractDisclaimer";
import { ClientMessageCard } from "@/components/ClientMessage";
import {
	INVOICE_CLIENT_MESSAGE_ROUTE,
	INVOICE_CONTRACT_DISCLAIMER_ROUTE,
	open,
} from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { useWatchInvoice, useWriteInvoice } from "../formState";
import { useAnalytics } from "../useAnalytics";

/* The editors await `onSave`, so each text is written to the form before its editor closes. */

export function ClientMessage() {
	const setField = useWriteInvoice();
	const { logInteractedWithClientMessage } = useAnalytics();
	const [message] = useWatchInvoice({ name: ["message"] });
	return (
		<ClientMessageCard
			message={message}
			onEdit={() => {
				logInteractedWithClientMessage();
				open(INVOICE_CLIENT_MESSAGE_ROUTE, {
					message,
					onSave: async (values) => setField("message", values.message),
				});
			}}
		/>
	);
}

export function ContractDisclaimer() {
	const setField = useWriteInvoice();
	const [contractDisclaimer] = useWatchInvoice({ name: ["contractDisclaimer"] });
	const isAdmin = useUserContext().user.admin;
	if (!contractDisclaimer && !isAdmin) return null;
	return (
		<ClientContractDisclaimerCard
			contractDisclaimer={contractDisclaimer}
			canEdit={isAdmin}
			onEdit={() =>
				open(INVOICE_CONTRACT_DISCLAIMER_ROUTE, {
					contractDisclaimer,
					onSave: async (values) => setField("contractDisclaimer", values.contractDisclaimer),
				})
			}
		/>
	);
}
