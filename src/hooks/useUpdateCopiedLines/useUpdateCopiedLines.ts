import { type RefObject, useCallback } from "react";
import { retryFetchNewest } from "@/graphql/submit";
import type { FormHandle } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";

/**
 * For a new record's form that begins with another record's line items. Call the returned function before saving, or
 * old prices would be billed: unedited lines take over changes to the originals. It rejects with a `FormSubmitError`.
 */
export function useUpdateCopiedLines(
	// biome-ignore lint/suspicious/noExplicitAny: whatever else the form holds
	form: RefObject<FormHandle<any> | null>,
	/** Fetches the copies of the originals; omitted if there is no other record. */
	fetchLines: (() => Promise<readonly unknown[] | undefined>) | undefined,
): () => Promise<void> {
	const fetchLinesRef = useLatest(fetchLines);
	return useCallback(async () => {
		if (!fetchLinesRef.current) return;
		const lineItems = await retryFetchNewest(fetchLinesRef.current);
		form.current?.fillIn({ lineItems });
	}, [form]);
}
