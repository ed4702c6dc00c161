import isEqual from "fast-deep-equal";
import { type RefObject, useCallback, useEffect, useRef } from "react";
import { fetchNewest } from "@/graphql/submit";
import type { FormHandle } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { followLines } from "./followLines";

interface Originals<Copy> {
	/** Copies of what the other record has by now, each with the id that it had before. */
	lines: readonly Copy[];
	/** The phone's own copy shows until the service has answered. */
	isAsking: boolean;
	error?: unknown;
}

/**
 * For the form of a new record that begins with another one's lines: untouched ones take over what the service
 * answers. The result waits for that before a save, which would bill old prices; it rejects as the save does.
 */
export function useCopiedLines<Copy extends { id: string }>(
	// biome-ignore lint/suspicious/noExplicitAny: whatever else the form holds
	form: RefObject<FormHandle<any> | null>,
	{ lines, isAsking, error }: Originals<Copy>,
): () => Promise<void> {
	const known = useRef(lines);
	const waiting = useRef<(() => void)[]>([]);
	const latest = useLatest({ isAsking, error });

	useEffect(() => {
		const before = known.current;
		known.current = lines;
		if (!form.current || before === lines) return;
		const held: Copy[] = form.current.getValues("lineItems");
		const followed = followLines(lines, before, held);
		if (isEqual(followed, held)) return;
		form.current.fillIn({ lineItems: lines });
		form.current.setValue("lineItems", followed, { shouldDirty: true });
	}, [form, lines]);

	// After the lines, so that whoever waits finds them in the form.
	useEffect(() => {
		if (!isAsking) for (const goOn of waiting.current.splice(0)) goOn();
	}, [isAsking]);

	return useCallback(async () => {
		if (latest.current.isAsking)
			await new Promise<void>((goOn) => {
				waiting.current.push(goOn);
			});
		const { error: failure } = latest.current;
		if (failure) await fetchNewest(() => Promise.reject(failure));
	}, []);
}
