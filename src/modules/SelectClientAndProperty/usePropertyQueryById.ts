import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { PropertyAddressFragment } from "@/graphql/documents";
import type {
	PickedPropertyFragment,
	PropertyByIdDocument,
} from "./usePropertyQueryById.generated";

export type PickedProperty = PickedPropertyFragment;

const PICKED_PROPERTY: TypedDocumentNode<PickedPropertyFragment> = gql`
	fragment PickedProperty on Property {
		...PropertyAddress
		client {
			id
		}
	}
	${PropertyAddressFragment}
`;

export const PROPERTY_QUERY_BY_ID: PropertyByIdDocument = gql`
	query propertyById($propertyId: EncodedId!) {
		property(id: $propertyId) {
			...PickedProperty
		}
	}
	${PICKED_PROPERTY}
`;

/** Returns a property from the cached list from which it was picked, or fetches it. */
export function usePropertyQueryById() {
	const apollo = useApolloClient();
	const awaitableFetchProperty = useCallback(
		async ({ propertyId }: { propertyId: string }): Promise<PickedProperty> => {
			if (!propertyId) throw new Error("Property not found");
			const cachedProperty = apollo.readFragment({
				fragment: PICKED_PROPERTY,
				fragmentName: "PickedProperty",
				from: { __typename: "Property", id: propertyId },
			});
			if (cachedProperty) return cachedProperty;
			const { data } = await apollo.query({
				query: PROPERTY_QUERY_BY_ID,
				variables: { propertyId },
			});
			if (!data?.property) throw new Error("Property not found");
			return data.property;
		},
		[apollo],
	);
	return { awaitableFetchProperty };
}
