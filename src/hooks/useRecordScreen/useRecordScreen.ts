import { useRef } from "react";
import { useIntl } from "react-intl";
import { useDeletionState } from "@/hooks/useDeleteRecord";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { commonMessages } from "@/intl";
import { useFormEditModeContext } from "@/providers/AppState";

interface RecordQuery<WorkRecord> {
	/** The record's id, with which the screen was opened. */
	id: string | undefined;
	/** The query's result; null if the service has no such record. */
	record: WorkRecord | null | undefined;
	data: unknown;
	error: (Error & { statusCode?: number }) | undefined;
	loading: boolean;
	refetch: () => Promise<unknown>;
}

/** What a record's screen shows: the record, or the reason why there is none. */
export type RecordScreen<WorkRecord> = ReturnType<typeof useRecordScreen<WorkRecord>>;

/**
 * The common logic around the query of a client's, job's or invoice's screen. Refetches when the user returns to the
 * screen or the app, and after changes by the assistant. Measures the loading time, and determines what to show.
 */
export function useRecordScreen<WorkRecord>({
	id,
	record,
	data,
	error,
	loading,
	refetch,
}: RecordQuery<WorkRecord>) {
	const { formatMessage } = useIntl();
	useScreenLoadProfiling({ loading, data, error });
	// While the first load is running, no refetch is needed.
	useRefetchOnFocus({ refetch, hasResult: !loading && Boolean(data || error) });
	useRefetchAfterPause(refetch);
	useVoiceAIRefresh(refetch);

	// The record stays visible while it is being deleted or a form is open, even if the service no longer returns it.
	const deletion = useDeletionState(id);
	const { isEditing } = useFormEditModeContext();
	const keepsRecord = deletion === "running" || (isEditing && deletion !== "done");
	const lastLoaded = useRef<{ id?: string; record?: WorkRecord | null }>({});
	if (record || lastLoaded.current.id !== id) lastLoaded.current = { id, record };
	const visibleRecord = record ?? (keepsRecord ? lastLoaded.current.record : undefined);

	const isMissing = Boolean(data) && !loading && !error;
	const isGone = !visibleRecord && (deletion === "done" || isMissing);
	return {
		record: visibleRecord ?? undefined,
		/** There is nothing to show yet. */
		isLoading: loading && !visibleRecord && !isGone,
		/** Pass this to the screen's `ErrorBanner` or `LoadAndError`. */
		problem: isGone
			? { error: { message: formatMessage(commonMessages.recordGone) } }
			: { error, onRetry: refetch, hasData: Boolean(visibleRecord) },
		isDeleting: deletion === "running",
		refetch,
	};
}
