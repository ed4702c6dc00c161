import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import type {
	ClientMediaLibraryQuery,
	ClientMediaLibraryQueryVariables,
} from "./useAttachmentsQuery.generated";

export const ATTACHMENTS_QUERY: TypedDocumentNode<
	ClientMediaLibraryQuery,
	ClientMediaLibraryQueryVariables
> = gql`
	query ClientMediaLibrary($clientId: EncodedId!, $first: Int, $after: String) {
		mediaLibrary(scope: { type: CLIENT, id: $clientId }, first: $first, after: $after) {
			nodes {
				id
				createdAt
				file {
					fileName
					contentType
					fileSize
					url
					thumbnailUrl
				}
			}
			pageInfo {
				endCursor
				hasNextPage
			}
		}
	}
`;

/** The pages held so far and the next one; a file that has moved between them stands there once. */
export function withNextPage(
	held: ClientMediaLibraryQuery,
	{ mediaLibrary: next }: ClientMediaLibraryQuery,
): ClientMediaLibraryQuery {
	if (!next) return held;
	const nodes = held.mediaLibrary?.nodes ?? [];
	const known = new Set(nodes.map(({ id }) => id));
	return {
		mediaLibrary: {
			...held.mediaLibrary,
			...next,
			nodes: [...nodes, ...next.nodes.filter(({ id }) => !known.has(id))],
		},
	};
}

/** What was added since, in front of the pages held so far. */
function withNewest(
	held: ClientMediaLibraryQuery,
	{ mediaLibrary: newest }: ClientMediaLibraryQuery,
): ClientMediaLibraryQuery {
	if (!held.mediaLibrary || !newest) return held;
	const { nodes } = held.mediaLibrary;
	const known = new Set(nodes.map(({ id }) => id));
	const added = newest.nodes.filter(({ id }) => !known.has(id));
	return { mediaLibrary: { ...held.mediaLibrary, nodes: [...added, ...nodes] } };
}

/** A client's files, page after page; nothing is asked for while either argument is missing. */
export function useAttachmentsQuery(clientId: string | undefined, first: number) {
	const variables = { clientId: clientId ?? "", first };
	const { client, data, error, loading, fetchMore, updateQuery } = useQuery(ATTACHMENTS_QUERY, {
		variables,
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip: !clientId || !first,
	});
	// Set at the tap itself: a second tap may come before anything is drawn again.
	const isLoadingPage = useRef(false);
	const [showsLoading, setShowsLoading] = useState(false);
	const { endCursor, hasNextPage = false } = data?.mediaLibrary?.pageInfo ?? {};

	const loadNextPage = async () => {
		if (isLoadingPage.current || loading || !hasNextPage || !endCursor) return;
		isLoadingPage.current = true;
		setShowsLoading(true);
		try {
			await fetchMore({
				variables: { after: endCursor },
				updateQuery: (held, { fetchMoreResult }) =>
					withNextPage(held as ClientMediaLibraryQuery, fetchMoreResult),
			});
		} catch {
			// The button is there again.
		} finally {
			isLoadingPage.current = false;
			setShowsLoading(false);
		}
	};
	// A photo may have come with a note meanwhile. The pages that one has leafed through stay.
	const fetchNewest = async () => {
		const { data: newest } = await client.query({
			query: ATTACHMENTS_QUERY,
			variables,
			fetchPolicy: "no-cache",
		});
		if (newest) updateQuery((held) => withNewest(held as ClientMediaLibraryQuery, newest));
	};
	useRefetchOnFocus({ refetch: fetchNewest, hasResult: Boolean(data) && !loading });

	return { data, error, loading: loading || showsLoading, hasNextPage, loadNextPage };
}
