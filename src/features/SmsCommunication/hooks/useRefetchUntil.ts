import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";

interface Waiting {
	refetch: () => Promise<unknown>;
	loading: boolean;
}

/**
 * Refetches when the user returns to the screen or the app, until the business may send texts. Returns the function
 * for a pull.
 */
export function useRefetchUntil(isDone: boolean, { refetch, loading }: Waiting) {
	const refetchIfNeeded = async () => {
		// The query shows its own error.
		if (!isDone && !loading) await refetch().catch(() => undefined);
	};
	useRefetchOnFocus({ refetch: refetchIfNeeded, hasResult: !loading });
	useOnAppActiveState(refetchIfNeeded);
	return refetchIfNeeded;
}
