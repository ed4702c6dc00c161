import { useRef } from "react";
import { useIntl } from "react-intl";
import { useDeletionState } from "@/hooks/useDeleteRecord";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { commonMessages } from "@/intl";
import { useFormEditModeContext } from "@/providers/AppState";

interface RecordQuery<Found> {
	/** The record's id, with which the screen was opened. */
	id: string | undefined;
	/** The query's result; null if the service has no such record. */
	record: Found | null | undefined;
	data: unknown;
	error: (Error & { statusCode?: number }) | undefined;
	loading: boolean;
	refetch: () => Promise<unknown>;
}

/** What a record's screen shows: the record, or the reason why there is none. */
export type RecordScreen<Found> = ReturnType<typeof useRecordScreen<Found>>;

/**
 * The common logic around the query of a client's, job's or invoice's screen. Refetches when the user returns to the
 * screen or the app, and after changes by the assistant. Measures the loading time, and determines what to show.
 */
export function useRecordScreen<Found>({
	id,
	record,
	data,
	error,
	loading,
	refetch,
}: RecordQuery<Found>) {
	const { formatMessage } = useIntl();
	useScreenLoadProfiling({ loading, data, error });
	// While the first load is running, no refetch is needed.
	useRefetchOnFocus({ refetch, hasResult: !loading && Boolean(data || error) });
	useRefetchAfterPause(refetch);
	useVoiceAIRefresh(refetch);

	// The record stays visible while it is being deleted or a form is open, even if the service no longer returns it.
	const deletion = useDeletionState(id);
	const { isEditing } = useFormEditModeContext();
	const isKept = deletion === "running" || (isEditing && deletion !== "done");
	const latest = useRef<{ id?: string; record?: Found | null }>({});
	if (record || latest.current.id !== id) latest.current = { id, record };
	const shown = record ?? (isKept ? latest.current.record : undefined);

	const isGone = !shown && (deletion === "done" || (Boolean(data) && !loading && !error));
	return {
		record: shown ?? undefined,
		/** There is nothing to show yet. */
		isLoading: loading && !shown && !isGone,
		/** Pass this to the screen's `ErrorBanner` or `LoadAndError`. */
		problem: isGone
			? { error: { message: formatMessage(commonMessages.recordGone) } }
			: { error, onRetry: refetch, hasData: Boolean(shown) },
		isDeleting: deletion === "running",
		refetch,
	};
}
