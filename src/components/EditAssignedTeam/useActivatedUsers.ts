import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { UsersDocument } from "./useActivatedUsers.generated";

export const USERS_QUERY: UsersDocument = gql`
	query users {
		users(filter: { status: ACTIVATED }, first: 100) @whole {
			nodes {
				...userResult
			}
		}
	}
	fragment userResult on User {
		id
		name {
			full
		}
	}
`;

/** All users who can be assigned work. */
export function useActivatedUsers() {
	const { data, previousData, error, refetch } = useQuery(USERS_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	return { users: (data ?? previousData)?.users.nodes, error, refetch };
}
