import { useQuery } from "@apollo/client/react";
import { useClientQuery } from "@/hooks/useClientQuery";
import { PROPERTY_QUERY_BY_ID } from "./usePropertyQueryById";

/** The client and the property with which a new record's form begins. `sourceRecords` are for `useFormStart`. */
export function useClientAndProperty({
	clientId,
	propertyId,
}: {
	clientId?: string;
	propertyId?: string;
}) {
	const clientQuery = useClientQuery(clientId, "cache-and-network");
	const client = clientQuery.data?.client ?? undefined;
	// A client is returned with the first properties only.
	const listedProperty = client?.clientProperties.nodes.find(({ id }) => id === propertyId);
	const propertyQuery = useQuery(PROPERTY_QUERY_BY_ID, {
		variables: { propertyId: propertyId ?? "" },
		skip: !propertyId || !client || Boolean(listedProperty),
	});
	const fetchedProperty = propertyQuery.data?.property ?? undefined;
	const isOfClient = fetchedProperty?.client.id === clientId;
	const property = listedProperty ?? (isOfClient ? fetchedProperty : undefined);
	return {
		client,
		property,
		sourceRecords: [
			{ ...clientQuery, isNeeded: Boolean(clientId), record: client },
			// The form waits for the property, but opens without one that is gone or belongs to another client.
			{
				...propertyQuery,
				isNeeded: propertyQuery.loading || Boolean(propertyQuery.error),
				record: property,
			},
		],
	};
}
