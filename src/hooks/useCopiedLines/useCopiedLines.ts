import isEqual from "fast-deep-equal";
import { type RefObject, useCallback, useEffect, useRef } from "react";
import { insistOnNewest } from "@/graphql/submit";
import type { FormHandle } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { followLines } from "./followLines";

interface Originals<Copy> {
	/** Copies of what the other record has, as far as the phone knows, each with the id that it had before. */
	lines: readonly Copy[];
	/** The same, asked of the service; left out where there is no other record. */
	fetchLines?: () => Promise<readonly Copy[] | undefined>;
}

/**
 * For the form of a new record that begins with another one's lines: untouched ones take over what the service
 * answers. The result asks once more before a save, which would bill old prices; it rejects as the save does.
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
			const before = known.current;
			known.current = newest;
			if (!form.current || before === newest) return;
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
		if (fetch) follow(await insistOnNewest(fetch));
	}, [follow]);
}
