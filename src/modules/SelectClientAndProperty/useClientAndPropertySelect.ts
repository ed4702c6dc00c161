import { useEffect, useRef } from "react";
import { type ClientRecord, useClientLazyQuery, useClientQuery } from "@/hooks/useClientQuery";
import { usePickedRecord } from "./usePickedRecord";
import { type PickedProperty, usePropertyQueryById } from "./usePropertyQueryById";

/** A form compares all that it holds at each letter: the rest of a client is read by `useClientQuery`. */
export type SelectedClient = Pick<
	ClientRecord,
	"id" | "name" | "secondaryName" | "isCompany" | "isLead" | "clientProperties"
>;

/** The form's client, chosen by his id. While `loading` the field is empty, and no other client is meant. */
export function useClientSelect(
	/** With its own words where a form has them. */
	required: boolean | string = false,
	name = "selectedClient",
) {
	const { awaitableFetchClient } = useClientLazyQuery();
	const { value, pick, loadingId, error } = usePickedRecord<SelectedClient>({
		name,
		required: required === true ? "Client is required" : required || undefined,
		async fetchById(id) {
			const client = await awaitableFetchClient(id);
			if (!client) throw new Error("Client not found");
			const { name, secondaryName, isCompany, isLead, clientProperties } = client;
			return { id, name, secondaryName, isCompany, isLead, clientProperties };
		},
	});
	return {
		selectedClient: value,
		/**
		 * Never rejects: what went wrong is in `clientError`. With `true` for a client whom the form begins
		 * with: leaving it then asks nobody.
		 */
		setSelectedClientById: pick,
		clientError: error,
		loading: Boolean(loadingId),
		loadingClientId: loadingId,
	};
}

/** The form's property, always one of its client's; a client's only one is chosen with him. */
export function usePropertySelect(
	required = false,
	selectedClient?: { id: string },
	name = "selectedProperty",
) {
	const { awaitableFetchProperty } = usePropertyQueryById();
	const { value, pick, put, loadingId, failure, error } = usePickedRecord<PickedProperty>({
		name,
		required: required ? "Property is required" : undefined,
		fetchById: (propertyId) => awaitableFetchProperty({ propertyId }),
	});

	const clientId = selectedClient?.id;
	const nodes = useClientQuery(clientId).data?.client?.clientProperties.nodes;
	const only = nodes?.length === 1 ? nodes[0] : undefined;
	const settledClient = useRef<string>(undefined);
	useEffect(() => {
		if (!clientId || loadingId) return;
		const isNewClient = settledClient.current !== clientId;
		settledClient.current = clientId;
		if (value?.client.id === clientId) return;
		// Somebody chose another one, which couldn't be had: this one would take its place unnoticed.
		if (failure && !isNewClient) return;
		if (value || only) put(only, true);
	}, [clientId, loadingId, value, failure, only, put]);

	return {
		selectedProperty: value,
		setSelectedPropertyById: pick,
		propertyError: error,
		loading: Boolean(loadingId),
	};
}

interface ClientAndPropertySelect {
	clientRequired?: boolean;
	propertyRequired?: boolean;
	clientFormFieldName?: string;
	propertyFormFieldName?: string;
}

/** Both. Whoever fills them in beforehand awaits the client and then the property. */
export function useClientAndPropertySelect({
	clientRequired,
	propertyRequired,
	clientFormFieldName,
	propertyFormFieldName,
}: ClientAndPropertySelect = {}) {
	const client = useClientSelect(clientRequired, clientFormFieldName);
	const property = usePropertySelect(
		propertyRequired,
		client.selectedClient,
		propertyFormFieldName,
	);
	return { ...property, ...client, loading: client.loading || property.loading };
}
