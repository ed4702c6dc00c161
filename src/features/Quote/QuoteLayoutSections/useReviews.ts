import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { REVIEWS_CONTENT_QUERY } from "./documents";
import type { Review } from "./sectionContent";

/** Sorts by rating, and reviews with the same rating by date. */
function compareReviews(first: Review, second: Review): number {
	const ratingDifference = (second.rating ?? 0) - (first.rating ?? 0);
	if (ratingDifference !== 0) return ratingDifference;
	return (second.updatedAt ?? "").localeCompare(first.updatedAt ?? "");
}

const noReviews: Review[] = [];

/** The clients' reviews of the business, the best first. */
export function useReviews({ skip = false } = {}) {
	const { data, loading, error, refetch } = useQuery(REVIEWS_CONTENT_QUERY, {
		fetchPolicy: "cache-and-network",
		skip,
	});
	const nodes = data?.reviews?.reviews?.nodes;
	const reviews = useMemo(() => (nodes ? [...nodes].sort(compareReviews) : noReviews), [nodes]);
	return {
		reviews,
		reviewsLoading: loading,
		reviewsError: error,
		/** The list has loaded, so an empty one means that there are no reviews. */
		hasLoaded: Boolean(nodes),
		refetch,
	};
}
