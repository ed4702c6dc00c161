import { useIntl } from "react-intl";
import { CreationOptionsMenu } from "@/components/CreationOptionsMenu";
import { ClientTrackingOrigin } from "@/graphql/enums";
import { DISCOUNT, usePrepareSample } from "@/hooks/useSampleData";
import { useQuotePermissions } from "@/modules/CreateSources";
import { useClientAndPropertySelect } from "@/modules/SelectClientAndProperty";
import { useSetQuoteField } from "./formState";
import { messages } from "./messages";

export interface CreationOptionsProps {
	/** The account has no quote yet, and the form was opened without a client, request or template. */
	showPrefill: boolean;
	setIsPrefilling: (isPrefilling: boolean) => void;
}

interface Props extends CreationOptionsProps {
	/** Called with the client of the sample quote: the owner. */
	onSampleFilledIn: (clientId: string) => void;
}

/** Offers a sample to the user who creates the account's first quote. */
export function CreationOptions({ showPrefill, setIsPrefilling, onSampleFilledIn }: Props) {
	const { formatMessage } = useIntl();
	const { advancedQuoting } = useQuotePermissions();
	const setField = useSetQuoteField();
	const { setSelectedClientById, setSelectedPropertyById } = useClientAndPropertySelect();
	const prepareSample = usePrepareSample(
		ClientTrackingOrigin.QUOTE_PREFILL_MOBILE,
		async ({ client, lineItems: [first, second, third] }) => {
			const lineItems = [
				first,
				second && { ...second, optional: advancedQuoting, recommended: advancedQuoting },
				third && { ...third, optional: advancedQuoting },
			];
			setField(
				"lineItems",
				lineItems.filter((lineItem) => lineItem !== undefined),
			);
			setField("clientMessage", formatMessage(messages.prefillClientMessage));
			setField("discount", DISCOUNT);
			setField("title", formatMessage(messages.prefillJobTitle));
			if (!client?.id) return;
			onSampleFilledIn(client.id);
			await setSelectedClientById(client.id);
			if (client.property.id) await setSelectedPropertyById(client.property.id);
		},
	);
	return (
		<CreationOptionsMenu
			showPrefill={showPrefill}
			object="quotes"
			heading={messages.menuHeading}
			sample={[messages.sendToSelfHeading, messages.sendToSelfDescription]}
			blank={[messages.sendToClientHeading, messages.sendToClientDescription]}
			preparingText={messages.menuWaiting}
			prepareSample={prepareSample}
			onPrefill={() => setIsPrefilling(true)}
		/>
	);
}
