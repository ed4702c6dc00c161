import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment, useQuery } from "@apollo/client/react";
import type {
	KnownSalespersonFragment,
	SalespeopleDocument,
	SalespeopleQuery,
} from "./useSalespeople.generated";

export const SALESPEOPLE_QUERY: SalespeopleDocument = gql`
	query Salespeople {
		users(filter: { status: ACTIVATED }) @whole {
			nodes {
				id
				name {
					full
				}
				avatar {
					image {
						photoUrl
					}
					initials
				}
			}
		}
	}
`;

export type SalespersonRecord = SalespeopleQuery["users"]["nodes"][number];

/** Always the same array, so that hooks that depend on it don't run at each render. */
const noSalespeople: readonly SalespersonRecord[] = [];

const SALESPERSON_FRAGMENT: TypedDocumentNode<KnownSalespersonFragment> = gql`
	fragment KnownSalesperson on User {
		id
		name {
			full
		}
	}
`;

/** A record's salesperson, who may have left the business since. The record's own query has fetched the name. */
export function useStoredSalesperson(id: string | null | undefined) {
	const { data, complete } = useFragment({
		fragment: SALESPERSON_FRAGMENT,
		from: id ? { __typename: "User", id } : null,
	});
	return complete ? data : undefined;
}

/** Everybody who can be chosen as the salesperson. */
export function useSalespeople() {
	const { data, loading, error } = useQuery(SALESPEOPLE_QUERY, {
		// A colleague may have joined since.
		fetchPolicy: "cache-and-network",
	});
	return { salespeople: data?.users.nodes ?? noSalespeople, loading, error };
}
