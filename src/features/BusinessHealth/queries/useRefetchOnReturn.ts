import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";

/** Refetches the figures whenever the user returns to the screen or to the phone. */
export function useRefetchOnReturn({
	loading,
	refetch,
}: {
	loading: boolean;
	refetch: () => Promise<unknown>;
}): void {
	useRefetchOnFocus({ refetch, hasResult: !loading });
	useRefetchAfterPause(refetch);
}
