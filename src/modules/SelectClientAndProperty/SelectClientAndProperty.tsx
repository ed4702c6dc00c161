import { useIntl } from "react-intl";
import { ClientAndPropertyDetails, ClientDetails } from "@/components/ClientAndPropertyDetails";
import { getErrorMessage } from "@/components/LoadAndError";
import { useCachedClient, useClientQuery } from "@/hooks/useClientQuery";
import { useAuthorize } from "@/providers/Authorization";
import { Card } from "@/tessaline";
import { useClientAndPropertySelect, useClientSelect } from "./useClientAndPropertySelect";

export const SELECT_CLIENT_AND_PROPERTY_TEST_ID = "SelectClientAndProperty";

interface Callbacks {
	/** Called before the search opens, with whether no client was selected yet. */
	onClientEditPressCallback?: (isFirst: boolean) => void;
	/** Called after a selection, with whether the client was just created. */
	onClientSelectedCallback?: (isNew: boolean) => void;
}

/** The form's client. While the record is loading, the data from the list is shown. */
function useVisibleClient({
	selectedClient,
	loadingClientId,
}: Pick<ReturnType<typeof useClientSelect>, "selectedClient" | "loadingClientId">) {
	const { data } = useClientQuery(selectedClient?.id);
	const cachedClient = useCachedClient(loadingClientId);
	if (loadingClientId) return cachedClient && { id: loadingClientId, name: cachedClient.name };
	return data?.client ?? selectedClient;
}

interface SelectClientProps extends Callbacks {
	/** The form's error message if no client is selected. */
	required?: boolean | string;
	formFieldName?: string;
	displayOnly?: boolean;
}

/** Selects a form's client, where the property doesn't matter. */
export function SelectClient({
	required,
	formFieldName,
	displayOnly = false,
	onClientEditPressCallback,
	onClientSelectedCallback,
}: SelectClientProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const select = useClientSelect(required, formFieldName);
	const { loading, clientError, setSelectedClientById } = select;
	const visibleClient = useVisibleClient(select);
	return (
		<Card error={getErrorMessage(clientError, formatMessage)}>
			<ClientDetails
				client={visibleClient}
				loading={loading}
				displayOnly={displayOnly}
				canViewClients={can("viewClients")}
				onClientEditPressCallback={onClientEditPressCallback}
				onSelect={(id, isNew) => {
					onClientSelectedCallback?.(isNew);
					void setSelectedClientById(id);
				}}
			/>
		</Card>
	);
}

interface SelectClientAndPropertyProps extends Callbacks {
	clientRequired?: boolean;
	propertyRequired?: boolean;
	clientFormFieldName?: string;
	propertyFormFieldName?: string;
	clientDisplayOnly?: boolean;
	propertyDisplayOnly?: boolean;
}

/** Selects a form's client and property for new work, in `selectedClient` and `selectedProperty`. */
export function SelectClientAndProperty({
	clientDisplayOnly = false,
	propertyDisplayOnly = false,
	onClientEditPressCallback,
	onClientSelectedCallback,
	...fields
}: SelectClientAndPropertyProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const select = useClientAndPropertySelect(fields);
	const { selectedClient, selectedProperty, loadingClientId, clientError, propertyError } = select;
	const visibleClient = useVisibleClient(select);
	const { data } = useClientQuery(selectedClient?.id);
	const clientHasProperties = Boolean(data?.client?.clientProperties.nodes.length);
	// Without any, there is only the form for a new one.
	const canSelectProperty = clientHasProperties || can("editClients");
	// While the client is loading, so is its property.
	const visiblePropertyError = loadingClientId ? undefined : propertyError;
	const error = clientError ?? visiblePropertyError;
	const loadingPart = select.loading ? "property" : undefined;
	return (
		<Card testID={SELECT_CLIENT_AND_PROPERTY_TEST_ID} error={getErrorMessage(error, formatMessage)}>
			<ClientAndPropertyDetails
				client={visibleClient}
				property={loadingClientId ? undefined : selectedProperty}
				loading={loadingClientId ? "client" : loadingPart}
				clientDisplayOnly={clientDisplayOnly}
				propertyDisplayOnly={propertyDisplayOnly || !canSelectProperty}
				clientHasProperties={clientHasProperties}
				canViewClients={can("viewClients")}
				onClientEditPress={onClientEditPressCallback}
				onPropertySelect={select.setSelectedPropertyById}
				onClientSelect={(id, isNew) => {
					onClientSelectedCallback?.(isNew);
					void select.setSelectedClientById(id);
				}}
			/>
		</Card>
	);
}
