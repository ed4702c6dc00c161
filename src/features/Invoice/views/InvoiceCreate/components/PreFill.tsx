import { useIntl } from "react-intl";
import { CreationOptionsMenu } from "@/components/CreationOptionsMenu";
import { ClientTrackingOrigin, CostModifierTypeEnum } from "@/graphql/enums";
import { useClientLazyQuery } from "@/hooks/useClientQuery";
import { useSampleData } from "@/hooks/useSampleData";
import { useClientSelect } from "@/modules/SelectClientAndProperty";
import { useWriteInvoice } from "../formState";
import { messages } from "../messages";

export const DISCOUNT = { discountType: CostModifierTypeEnum.PERCENT, discountRate: 10 };

/** Makes a sample invoice for the owner ready, and answers what writes it into the form. */
function usePrefillForm() {
	const { formatMessage } = useIntl();
	const write = useWriteInvoice();
	const { awaitableFetchClient } = useClientLazyQuery();
	const { setSelectedClientById } = useClientSelect();
	const getSampleData = useSampleData({
		includeClient: true,
		includeLineItems: true,
		trackingOrigin: ClientTrackingOrigin.INVOICE_PREFILL,
	});
	return async () => {
		const sample = await getSampleData();
		if (!sample) return undefined;
		const { client, lineItems = [] } = sample;
		// Then the phone has him, and the form gets him in one go with the rest.
		if (client?.id) await awaitableFetchClient(client.id);
		return async () => {
			write("lineItems", lineItems.slice(0, 2));
			write("message", formatMessage(messages.prefillClientMessage));
			write("discount", DISCOUNT);
			write("subject", formatMessage(messages.prefillInvoiceTitle));
			if (client?.id) await setSelectedClientById(client.id);
		};
	};
}

interface PreFillProps {
	showPrefill: boolean;
	onPrefill: () => void;
}

export function PreFill({ showPrefill, onPrefill }: PreFillProps) {
	const { formatMessage } = useIntl();
	return (
		<CreationOptionsMenu
			showPrefill={showPrefill}
			object="invoices"
			heading={formatMessage(messages.menuHeading)}
			sample={{
				heading: formatMessage(messages.sendToSelfHeading),
				description: formatMessage(messages.sendToSelfDescription),
			}}
			blank={{
				heading: formatMessage(messages.sendToClientHeading),
				description: formatMessage(messages.sendToClientDescription),
			}}
			waiting={formatMessage(messages.menuWaiting)}
			prepareSample={usePrefillForm()}
			onPrefill={onPrefill}
		/>
	);
}
