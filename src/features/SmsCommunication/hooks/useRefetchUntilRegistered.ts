import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";

interface RegistrationQuery {
	refetch: () => Promise<unknown>;
	loading: boolean;
}

/**
 * Refetches when the user returns to the screen or the app, until the business may send texts. Returns the function
 * that a pull to refresh calls.
 */
export function useRefetchUntilRegistered(
	isRegistered: boolean,
	{ refetch, loading }: RegistrationQuery,
): () => Promise<void> {
	const refetchIfNeeded = async () => {
		if (isRegistered || loading) return;
		// The query shows its own error.
		await refetch().catch(() => undefined);
	};
	useRefetchOnFocus({ refetch: refetchIfNeeded, hasResult: !loading });
	useOnAppActiveState(refetchIfNeeded);
	return refetchIfNeeded;
}
