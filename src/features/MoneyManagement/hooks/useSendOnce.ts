import isEqual from "fast-deep-equal";
import { useCallback, useRef } from "react";
import { notSent, sendOnce, Unconfirmed } from "@/hooks/useSaveOnce";
import { isDeviceOnline } from "@/utils/network";
import { findSent } from "@/utils/sentOnce";
import { useLatest } from "@/utils/useLatest";

interface Attempt<Input> {
	input: Input;
	/** By the phone's clock, in milliseconds. */
	sentAt: number;
}

interface Sending<Input> {
	/** All that has to be known and noted before anything is sent. If it fails, nothing is. */
	prepare?: (input: Input) => Promise<void>;
	/** Fails as a form's save does. */
	send: (input: Input) => Promise<unknown>;
	/** Asks the service itself, never the phone's memory, whether it has done this. */
	wentThrough: (input: Input) => Promise<boolean>;
	/** What has to agree for a second attempt to be the first one again. */
	isSame?: (one: Input, other: Input) => boolean;
	/** An attempt of which nobody knew what became when the app ended. */
	lostBefore?: Attempt<Input>;
	/** It is known what became of each attempt. */
	onSettled?: () => void;
}

/** Nobody knows whether the service has done it, or it has done something other than what was asked last. */
export class MayHaveGoneThrough extends Error {}

/**
 * For what costs money when it happens twice. A lost answer is no failure: the service is asked what has
 * become of the attempt, at once and again before the next one. Resolves when it went through.
 */
export function useSendOnce<Input>(sending: Sending<Input>) {
	const latest = useLatest(sending);
	/** An attempt whose outcome nobody knows. It may still be on its way to the service. */
	const { lostBefore } = sending;
	const lost = useRef(lostBefore && { ...lostBefore, isFromBefore: true });

	return useCallback(async (input: Input): Promise<void> => {
		const { prepare, send, wentThrough, isSame = isEqual, onSettled } = latest.current;
		if (!isDeviceOnline()) throw notSent();
		const earlier = lost.current;
		if (earlier) {
			const trace = await findSent(earlier, () => wentThrough(earlier.input));
			if (trace.type === "unclear") throw new MayHaveGoneThrough();
			lost.current = undefined;
			onSettled?.();
			if (trace.type === "found") {
				// After a restart the same may be meant once more: the person has to look.
				if (!earlier.isFromBefore && isSame(earlier.input, input)) return;
				throw new MayHaveGoneThrough();
			}
		}
		await prepare?.(input);
		const sentAt = Date.now();
		try {
			await sendOnce(
				() => send(input),
				() => wentThrough(input),
			);
		} catch (error) {
			if (!(error instanceof Unconfirmed)) {
				onSettled?.();
				throw error;
			}
			lost.current = { input, sentAt, isFromBefore: false };
			throw new MayHaveGoneThrough();
		}
		onSettled?.();
	}, []);
}
