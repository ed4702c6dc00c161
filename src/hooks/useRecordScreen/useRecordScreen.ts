import { useRef } from "react";
import { useIntl } from "react-intl";
import { useDeletion } from "@/hooks/useDeleteRecord";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { commonMessages } from "@/intl";
import { useFormEditModeContext } from "@/providers/AppState";
import { isNetworkFailure } from "@/utils/network";

interface RecordQuery<Found> {
	/** The record's, as the screen was opened with it. */
	id: string | undefined;
	/** What the query found; null when the service has no such record. */
	record: Found | null | undefined;
	data: unknown;
	error: (Error & { statusCode?: number }) | undefined;
	loading: boolean;
	refetch: () => Promise<unknown>;
}

/** What a record's screen has to show: its record, or why there is none. */
export type RecordScreen<Found> = ReturnType<typeof useRecordScreen<Found>>;

/**
 * What every screen of a client, a job, an invoice … does around its query: it fetches anew when one comes
 * back to it, or to the phone, and when the assistant has changed something, times itself, and says what to show.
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
	// A known record that is being fetched anew as it opens needs no second time.
	useRefetchOnFocus({ refetch, hasResult: !loading && Boolean(data || error) });
	useRefetchAfterPause(refetch);
	useVoiceAIRefresh(refetch);

	// While it is being deleted, or a form is open, the record stays in sight, whatever the service still knows of it.
	const deletion = useDeletion(id);
	const { isEditing } = useFormEditModeContext();
	const isKept = deletion === "running" || (isEditing && deletion !== "done");
	const latest = useRef<{ id?: string; record?: Found | null }>({});
	if (record || latest.current.id !== id) latest.current = { id, record };
	const shown = record ?? (isKept ? latest.current.record : undefined);

	const isGone = !shown && (deletion === "done" || (Boolean(data) && !loading && !error));
	// Without a network the app says so by itself, and the record is there all the same.
	const isToldElsewhere = Boolean(shown) && isNetworkFailure(error);
	return {
		record: shown ?? undefined,
		/** There is nothing to show yet. */
		isLoading: loading && !shown && !isGone,
		/** Hand these to the screen's `ErrorBanner` or `LoadAndError`. */
		problem: isGone
			? { error: { message: formatMessage(commonMessages.recordGone) } }
			: { error: isToldElsewhere ? undefined : error, onRetry: refetch },
		isDeleting: deletion === "running",
		refetch,
	};
}
