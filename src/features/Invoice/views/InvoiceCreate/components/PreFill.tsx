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
	const setField = useWriteInvoice();
	const { setSelectedClientById } = useClientSelect();
	const prepareSample = usePrepareSample(
		ClientTrackingOrigin.INVOICE_PREFILL,
		async ({ client, lineItems }) => {
			setField("lineItems", lineItems.slice(0, 2));
			setField("message", formatMessage(messages.prefillClientMessage));
			setField("discount", DISCOUNT);
			setField("subject", formatMessage(messages.prefillInvoiceTitle));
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
