import { useState } from "react";

/** For a `RefreshControl`: it spins only after a pull, not for automatic refetches. The query shows its own errors. */
export function usePullToRefresh(refetch: () => unknown) {
	const [refreshing, setRefreshing] = useState(false);
	const onRefresh = async () => {
		setRefreshing(true);
		try {
			await refetch();
		} catch {
			// The query shows its own error.
		} finally {
			setRefreshing(false);
		}
	};
	return { refreshing, onRefresh };
}
