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
	const onNewest = async (chosen: BillingTexts, before: BillingTexts | undefined) => {
		const newest = await fetchNewest(() => awaitableFetchClient(client.id, "network-only"));
		return applyAddressChanges(chosen, before, getInitialValuesForBilling(newest, country));
	};
	return (
		<Form<ClientFormValues>
			record={client.id}
			formRef={formRef}
			initialValues={getInitialValues(client, section, country)}
			saveButtonLabel={formatMessage(messages.save)}
			showStickySaveButton
			onSubmit={sendChanges(async (changes, before) => {
				const billing = changes.billing && (await onNewest(changes.billing, before.billing));
				const attributes = getAttributes({ ...changes, ...(billing && { billing }) }, before);
				return handleSubmit(attributes).catch((error) => markRefusedName(formRef.current, error));
			})}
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
