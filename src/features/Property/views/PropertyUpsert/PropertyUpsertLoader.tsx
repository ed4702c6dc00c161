import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { buildInitialCustomFieldArrayFromDefaults } from "@/components/CustomField";
import { dependencyOf, FormDependencies } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { ClientBillingAddressFragment } from "@/graphql/documents";
import { CustomFieldAppliesTo } from "@/graphql/enums";
import { useCustomFieldConfigurationsQuery } from "@/hooks/useCustomFieldConfigurationsQuery";
import { useShouldKeepWaiting } from "@/hooks/useShouldKeepWaiting";
import { navigateBack, type ParamsOf, useParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { messages } from "./messages";
import { PropertyUpsert } from "./PropertyUpsert";
import type { ClientBillingAddressDocument } from "./PropertyUpsertLoader.generated";
import { getInitialPropertyValues } from "./propertyForm";

export const CLIENT_BILLING_ADDRESS_QUERY: ClientBillingAddressDocument = gql`
	query clientBillingAddress($clientId: EncodedId!) {
		client(id: $clientId) {
			id
			name
			...ClientBillingAddress
		}
	}
	${ClientBillingAddressFragment}
`;

/** Adds a property to a client, or edits the one that the opening screen has passed. */
export function PropertyUpsertLoader() {
	const { formatMessage } = useIntl();
	const { country } = useAccountContext().account;
	const {
		clientId = "",
		property,
		onSubmitSuccess = navigateBack,
	}: Partial<ParamsOf<"PropertyUpsert">> = useParams("PropertyUpsert");
	const isCreate = !property?.id;

	useModalTitle(formatMessage(isCreate ? messages.PropertyCreate : messages.PropertyEdit));

	const clientQuery = useQuery(CLIENT_BILLING_ADDRESS_QUERY, {
		variables: { clientId },
		fetchPolicy: "cache-and-network",
		skip: !isCreate || !clientId,
	});
	const customFieldsQuery = useCustomFieldConfigurationsQuery(CustomFieldAppliesTo.ALL_PROPERTIES);
	const isFirstLoading = [clientQuery, customFieldsQuery].some(
		({ loading, data }) => loading && !data,
	);
	const isWaiting = useShouldKeepWaiting(isCreate && isFirstLoading);

	const client = clientQuery.data?.client;
	const defaultCustomFields = buildInitialCustomFieldArrayFromDefaults(
		customFieldsQuery.data?.customFieldConfigurations.nodes,
	);
	const propertyValues = getInitialPropertyValues({
		defaultCountry: country,
		defaultCustomFields,
		billingAddress: client?.billingAddress,
		property,
	});
	const isBillingAddressMissing = Boolean(client && !client.billingAddress);
	const isPropertyBilled = Boolean(property?.isBillingAddress);
	return (
		<FormDependencies value={isCreate ? [dependencyOf("customFields", customFieldsQuery)] : []}>
			<PropertyUpsert
				clientId={clientId}
				propertyValues={propertyValues}
				showBillingSection={isCreate ? isBillingAddressMissing : isPropertyBilled}
				loading={isWaiting}
				isCreate={isCreate}
				onSubmitSuccess={onSubmitSuccess}
			/>
		</FormDependencies>
	);
}
