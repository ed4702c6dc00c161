import isEqual from "fast-deep-equal";
import { type RefObject, useCallback, useEffect, useRef } from "react";
import { retryFetchNewest } from "@/graphql/submit";
import type { FormHandle } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { followLines } from "./followLines";

interface Originals<Copy> {
	/** Copies of the other record's cached line items. Each keeps its original id. */
	lines: readonly Copy[];
	/** Fetches these copies from the service; omitted if there is no other record. */
	fetchLines?: () => Promise<readonly Copy[] | undefined>;
}

/**
 * For a new record's form that begins with another record's line items: unedited lines take over changes to the
 * originals. Call the returned function before saving, or old prices would be billed; it rejects with a
 * `FormSubmitError`.
 */
export function useCopiedLines<Copy extends { id: string }>(
	// biome-ignore lint/suspicious/noExplicitAny: whatever else the form holds
	form: RefObject<FormHandle<any> | null>,
	{ lines, fetchLines }: Originals<Copy>,
): () => Promise<void> {
	const known = useRef(lines);
	const latest = useLatest(fetchLines);

	const follow = useCallback(
		(newest: readonly Copy[]) => {
			const noted: readonly Copy[] | undefined = form.current?.getValues("copiedLines");
			const before = noted ?? known.current;
			known.current = newest;
			if (!form.current || noted === newest) return;
			// In the form, so that a restored draft still tells which lines the user has edited.
			form.current.fillIn({ copiedLines: newest });
			form.current.setValue("copiedLines", newest);
			const held: Copy[] = form.current.getValues("lineItems");
			const followed = followLines(newest, before, held);
			if (isEqual(followed, held)) return;
			form.current.fillIn({ lineItems: newest });
			form.current.setValue("lineItems", followed, { shouldDirty: true });
		},
		[form],
	);
	useEffect(() => follow(lines), [follow, lines]);

	return useCallback(async () => {
		const fetch = latest.current;
		if (fetch) follow(await retryFetchNewest(fetch));
	}, [follow]);
}
