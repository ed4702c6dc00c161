import { gql, type TypedDocumentNode } from "@apollo/client";
import { useEffect, useRef } from "react";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import type { UsersQuery, UsersQueryVariables } from "./useActivatedUsers.generated";

export const USERS_QUERY: TypedDocumentNode<UsersQuery, UsersQueryVariables> = gql`
	query users($cursor: String) {
		users(filter: { status: ACTIVATED }, first: 100, after: $cursor) {
			nodes {
				...userResult
			}
			pageInfo {
				hasNextPage
				endCursor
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

type Users = UsersQuery["users"]["nodes"];

/**
 * Everybody who can be given work; nobody until all pages are there. Who isn't listed would be taken off
 * the work with the next save.
 */
export function useActivatedUsers() {
	const { data, error, refresh, nextPage } = useCollectionQuery<UsersQuery, UsersQueryVariables>({
		query: USERS_QUERY,
		queryOptions: { fetchPolicy: "cache-and-network" },
		getCollectionByPath: ({ users }) => users,
	});
	const hasMore = data?.users.pageInfo.hasNextPage;
	// biome-ignore lint/correctness/useExhaustiveDependencies: after each page
	useEffect(() => {
		if (hasMore && !error) void nextPage();
	}, [data, error]);

	// While the list is fetched anew, page by page, the former one stays.
	const complete = useRef<Users>(undefined);
	if (data && !hasMore) complete.current = data.users.nodes;
	return { users: complete.current, error, refresh };
}
