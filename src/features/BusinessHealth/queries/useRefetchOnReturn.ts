import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";

/** Refetches the figures whenever the user returns to the screen or to the phone. */
export function useRefetchOnReturn<
	Figures extends { loading: boolean; refetch: () => Promise<unknown> },
>(figures: Figures): Figures {
	const { loading, refetch } = figures;
	useRefetchOnFocus({ refetch, hasResult: !loading });
	useRefetchAfterPause(refetch);
	return figures;
}
