import { useState } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import type { ClientRecord } from "@/hooks/useClientQuery";
import {
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	navigateOnCurrentTab,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import type { FormBannerErrors, FormSubmitError } from "@/tessaline";
import { BillingCard, ClientInfoCard } from "../../components/Cards";
import { useUpsertClient } from "../../hooks";
import { type ClientFormValues, getAttributes, getInitialValues } from "../../utils/clientForm";
import { getBannerErrors } from "../../utils/getBannerErrors";
import { ClientSectionEnum } from "../../utils/sections";
import { messages } from "./messages";

interface ClientEditProps {
	client: ClientRecord;
	section: ClientSectionEnum;
}

/** Changes one section of a client and nothing else. */
export function ClientEdit({ client, section }: ClientEditProps) {
	const { formatMessage } = useIntl();
	const { country } = useAccountContext().account;
	const [initialValues] = useState(() => getInitialValues(client, section, country));
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const { handleSubmit } = useUpsertClient(client.id);
	return (
		<Form<ClientFormValues>
			initialValues={initialValues}
			bannerErrors={bannerErrors}
			saveButtonLabel={formatMessage(messages.save)}
			showStickySaveButton
			onSubmit={(values) => {
				setBannerErrors(undefined);
				return handleSubmit(getAttributes(values, section));
			}}
			onSubmitSuccess={() =>
				navigateOnCurrentTab({
					name: CLIENT_VIEW_ROUTE,
					params: { clientId: client.id, screen: ClientViewTabScreenName.ClientTab },
				})
			}
			onSubmitError={(error: FormSubmitError) =>
				setBannerErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)))
			}
		>
			{section === ClientSectionEnum.Billing ? <BillingCard /> : <ClientInfoCard />}
		</Form>
	);
}
