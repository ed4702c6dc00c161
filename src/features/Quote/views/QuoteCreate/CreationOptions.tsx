import { useIntl } from "react-intl";
import { CreationOptionsMenu } from "@/components/CreationOptionsMenu";
import { ClientTrackingOrigin, CostModifierTypeEnum } from "@/graphql/enums";
import { useClientLazyQuery } from "@/hooks/useClientQuery";
import { useSampleData } from "@/hooks/useSampleData";
import { useQuotePermissions } from "@/modules/CreateSources";
import { useClientAndPropertySelect } from "@/modules/SelectClientAndProperty";
import { useWriteQuote } from "./formState";
import { messages } from "./messages";

const DISCOUNT = { discountType: CostModifierTypeEnum.PERCENT, discountRate: 10 };

export interface CreationOptionsProps {
	/** The account has no quote yet, and the person began from nothing. */
	showPrefill: boolean;
	setIsPrefilling: (isPrefilling: boolean) => void;
}

/** Makes a sample quote for the owner ready, and answers what writes it into the form. */
function usePrefillForm() {
	const { formatMessage } = useIntl();
	const { advancedQuoting } = useQuotePermissions();
	const write = useWriteQuote();
	const { awaitableFetchClient } = useClientLazyQuery();
	const { setSelectedClientById, setSelectedPropertyById } = useClientAndPropertySelect();
	const getSampleData = useSampleData({
		includeClient: true,
		includeLineItems: true,
		trackingOrigin: ClientTrackingOrigin.QUOTE_PREFILL_MOBILE,
	});
	return async () => {
		const sample = await getSampleData();
		if (!sample) return undefined;
		const { client, lineItems = [] } = sample;
		// Then the phone has him, and the form gets him in one go with the rest.
		if (client?.id) await awaitableFetchClient(client.id);
		const [first, second, third] = lineItems;
		return async () => {
			write(
				"lineItems",
				[
					first,
					second && { ...second, optional: advancedQuoting, recommended: advancedQuoting },
					third && { ...third, optional: advancedQuoting },
				].filter((item) => item !== undefined),
			);
			write("clientMessage", formatMessage(messages.prefillClientMessage));
			write("discount", DISCOUNT);
			write("title", formatMessage(messages.prefillJobTitle));
			if (client?.id) await setSelectedClientById(client.id);
			if (client?.property.id) await setSelectedPropertyById(client.property.id);
		};
	};
}

export function CreationOptions({ showPrefill, setIsPrefilling }: CreationOptionsProps) {
	const { formatMessage } = useIntl();
	return (
		<CreationOptionsMenu
			showPrefill={showPrefill}
			object="quotes"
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
			onPrefill={() => setIsPrefilling(true)}
		/>
	);
}
