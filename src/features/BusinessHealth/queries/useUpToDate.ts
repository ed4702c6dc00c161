import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";

/** Refetches the figures when the user returns: the screen stays open while another tab is in front. */
export function useUpToDate<Figures extends { loading: boolean; refetch: () => Promise<unknown> }>(
	figures: Figures,
): Figures {
	const { loading, refetch } = figures;
	useRefetchOnFocus({ refetch, hasResult: !loading });
	useRefetchAfterPause(refetch);
	return figures;
}
