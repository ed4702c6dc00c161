import { useIntl } from "react-intl";
import { CreationOptionsMenu } from "@/components/CreationOptionsMenu";
import { ClientTrackingOrigin } from "@/graphql/enums";
import { DISCOUNT, usePrepareSample } from "@/hooks/useSampleData";
import { useClientSelect } from "@/modules/SelectClientAndProperty";
import { useWriteInvoice } from "../formState";
import { messages } from "../messages";

interface PreFillProps {
	showPrefill: boolean;
	onPrefill: () => void;
}

/** Offers a sample to the user who creates the account's first invoice. */
export function PreFill(props: PreFillProps) {
	const { formatMessage } = useIntl();
	const write = useWriteInvoice();
	const { setSelectedClientById } = useClientSelect();
	const prepareSample = usePrepareSample(
		ClientTrackingOrigin.INVOICE_PREFILL,
		async ({ client, lineItems }) => {
			write("lineItems", lineItems.slice(0, 2));
			write("message", formatMessage(messages.prefillClientMessage));
			write("discount", DISCOUNT);
			write("subject", formatMessage(messages.prefillInvoiceTitle));
			if (client?.id) await setSelectedClientById(client.id);
		},
	);
	return (
		<CreationOptionsMenu
			{...props}
			object="invoice"
			heading={messages.menuHeading}
			sample={[messages.sendToSelfHeading, messages.sendToSelfDescription]}
			blank={[messages.sendToClientHeading, messages.sendToClientDescription]}
			preparingText={messages.menuWaiting}
			prepareSample={prepareSample}
		/>
	);
}
