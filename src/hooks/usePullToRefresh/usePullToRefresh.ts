import { useState } from "react";

/**
 * For a `RefreshControl`: it turns for a pull only, not each time that a screen fetches its data anew
 * by itself. Errors are told by the query.
 */
export function usePullToRefresh(refetch: () => unknown) {
	const [refreshing, setRefreshing] = useState(false);
	const onRefresh = async () => {
		setRefreshing(true);
		try {
			await refetch();
		} catch {
			// See above.
		} finally {
			setRefreshing(false);
		}
	};
	return { refreshing, onRefresh };
}
