import { useIntl } from "react-intl";
import { ClientAndPropertyDetails, ClientDetails } from "@/components/ClientAndPropertyDetails";
import { getErrorMessage } from "@/components/LoadAndError";
import { useClientQuery, useKnownClient } from "@/hooks/useClientQuery";
import { useAuthorize } from "@/providers/Authorization";
import { Card } from "@/tessaline";
import { useClientAndPropertySelect, useClientSelect } from "./useClientAndPropertySelect";

export const SELECT_CLIENT_AND_PROPERTY_TEST_ID = "SelectClientAndProperty";

interface Callbacks {
	/** Told before the search opens: whether no client was set yet. */
	onClientEditPressCallback?: (isFirst: boolean) => void;
	/** Told after a choice: whether that client was just made. */
	onClientSelectedCallback?: (isNew: boolean) => void;
}

/** The client in the form; until his record is there, as the list showed him. */
function useShownClient({
	selectedClient,
	loadingClientId,
}: Pick<ReturnType<typeof useClientSelect>, "selectedClient" | "loadingClientId">) {
	const stored = useClientQuery(selectedClient?.id).data?.client;
	const known = useKnownClient(loadingClientId);
	if (loadingClientId) return known && { id: loadingClientId, name: known.name };
	return stored ?? selectedClient;
}

interface SelectClientProps extends Callbacks {
	/** What the form says when it is saved without one. */
	required?: boolean | string;
	formFieldName?: string;
	displayOnly?: boolean;
}

/** Whom a form is for, where the place doesn't matter. */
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
	return (
		<Card error={getErrorMessage(clientError, formatMessage)}>
			<ClientDetails
				client={useShownClient(select)}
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

/** For whom and where new work is: a card for any form, whose fields `selectedClient` and `selectedProperty` it fills. */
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
	const { selectedClient, selectedProperty, clientError, propertyError, loading } = select;
	const properties = useClientQuery(selectedClient?.id).data?.client?.clientProperties.nodes;
	// The property comes with its client.
	const error = clientError ?? (select.loadingClientId ? undefined : propertyError);
	return (
		<Card testID={SELECT_CLIENT_AND_PROPERTY_TEST_ID} error={getErrorMessage(error, formatMessage)}>
			<ClientAndPropertyDetails
				client={useShownClient(select)}
				property={select.loadingClientId ? undefined : selectedProperty}
				loading={select.loadingClientId ? "client" : loading ? "property" : undefined}
				clientDisplayOnly={clientDisplayOnly}
				propertyDisplayOnly={propertyDisplayOnly}
				clientHasProperties={Boolean(properties?.length)}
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
