import { useRef } from "react";
import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { fetchNewest } from "@/graphql/submit";
import { type ClientRecord, useClientLazyQuery } from "@/hooks/useClientQuery";
import {
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	navigateOnCurrentTab,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import type { FormHandle } from "@/tessaline";
import { BillingCard, ClientInfoCard } from "../../components/Cards";
import { markRefusedName } from "../../components/ClientFields";
import { useUpsertClient } from "../../hooks";
import {
	applyAddressChanges,
	type ClientFormValues,
	getAttributes,
	getInitialValues,
	getInitialValuesForBilling,
} from "../../utils/clientForm";
import { ClientSectionEnum } from "../../utils/sections";
import { messages } from "./messages";

interface ClientEditProps {
	client: ClientRecord;
	section: ClientSectionEnum;
}

type BillingTexts = NonNullable<ClientFormValues["billing"]>;

/** Changes one section of a client and nothing else. */
export function ClientEdit({ client, section }: ClientEditProps) {
	const { formatMessage } = useIntl();
	const { country } = useAccountContext().account;
	const { handleSubmit } = useUpsertClient(client.id);
	const formRef = useRef<FormHandle<ClientFormValues>>(null);
	const { awaitableFetchClient } = useClientLazyQuery();
	/** Keeps what others have corrected in the address since the form opened. */
	async function mergeWithNewestAddress(
		billing: BillingTexts,
		billingBefore: BillingTexts | undefined,
	) {
		const newestClient = await fetchNewest(() => awaitableFetchClient(client.id, "network-only"));
		const newestAddress = getInitialValuesForBilling(newestClient, country);
		return applyAddressChanges(billing, billingBefore, newestAddress);
	}
	const saveChanges = sendChanges<ClientFormValues, unknown>(async ({ changes, valuesBefore }) => {
		const changesToSave = { ...changes };
		if (changes.billing)
			changesToSave.billing = await mergeWithNewestAddress(changes.billing, valuesBefore.billing);
		return handleSubmit(getAttributes(changesToSave, valuesBefore)).catch((error) =>
			markRefusedName(formRef.current, error),
		);
	});
	return (
		<Form<ClientFormValues>
			record={client.id}
			formRef={formRef}
			initialValues={getInitialValues(client, section, country)}
			saveButtonLabel={formatMessage(messages.save)}
			showStickySaveButton
			onSubmit={saveChanges}
			onSubmitSuccess={() =>
				navigateOnCurrentTab({
					name: CLIENT_VIEW_ROUTE,
					params: { clientId: client.id, screen: ClientViewTabScreenName.ClientTab },
				})
			}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			{section === ClientSectionEnum.Billing ? <BillingCard /> : <ClientInfoCard />}
		</Form>
	);
}
