import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { REVIEWS_CONTENT_QUERY } from "./documents";
import type { Review } from "./sectionContent";

const byRatingAndDate = (one: Review, other: Review): number =>
	(other.rating ?? 0) - (one.rating ?? 0) ||
	(other.updatedAt ?? "").localeCompare(one.updatedAt ?? "");

const none: Review[] = [];

/** The clients' reviews of the business, the best first. */
export function useReviews(skip = false) {
	const { data, loading, error, refetch } = useQuery(REVIEWS_CONTENT_QUERY, {
		fetchPolicy: "cache-and-network",
		skip,
	});
	const nodes = data?.reviews?.reviews?.nodes;
	const reviews = useMemo(() => (nodes ? [...nodes].sort(byRatingAndDate) : none), [nodes]);
	return {
		reviews,
		reviewsLoading: loading,
		reviewsError: error,
		/** The list has loaded, so an empty one means that there are no reviews. */
		isKnown: Boolean(nodes),
		refetch,
	};
}
