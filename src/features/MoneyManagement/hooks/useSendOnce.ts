import isEqual from "fast-deep-equal";
import { useCallback, useRef } from "react";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";

interface Sending<Input> {
	/** Fails as a form's save does. */
	send: (input: Input) => Promise<unknown>;
	/** Asks the service itself, never the phone's memory, whether it has done this. */
	wentThrough: (input: Input) => Promise<boolean>;
	/** What has to agree for a second attempt to be the first one again. */
	isSame?: (one: Input, other: Input) => boolean;
	/** An attempt of which nobody knew what became when the app ended. */
	lostBefore?: Input;
	/** It is known what became of each attempt. */
	onSettled?: () => void;
}

/** Nobody knows whether the service has done it, or it has done something other than what was asked last. */
export class MayHaveGoneThrough extends Error {}

const isRefusal = (error: unknown) =>
	(error as Partial<FormSubmitError> | null)?.errorType === FormSubmitErrorType.UserError;

/**
 * For what costs money when it happens twice. A lost answer is no failure: the service is asked what has
 * become of the attempt, at once and again before the next one. Resolves when it went through.
 */
export function useSendOnce<Input>(sending: Sending<Input>) {
	const latest = useLatest(sending);
	/** An attempt whose answer never came. It may still be on its way to the service. */
	const { lostBefore } = sending;
	const lost = useRef<{ input: Input; isFromBefore: boolean } | undefined>(
		lostBefore === undefined ? undefined : { input: lostBefore, isFromBefore: true },
	);

	return useCallback(async (input: Input): Promise<void> => {
		const { send, wentThrough, isSame = isEqual, onSettled } = latest.current;
		const hasGone = (attempt: Input) =>
			wentThrough(attempt).catch(() => {
				throw new MayHaveGoneThrough();
			});
		if (lost.current && (await hasGone(lost.current.input))) {
			// After a restart the same may be meant once more: the person has to look.
			const isDone = !lost.current.isFromBefore && isSame(lost.current.input, input);
			lost.current = undefined;
			onSettled?.();
			if (isDone) return;
			throw new MayHaveGoneThrough();
		}
		try {
			await send(input);
		} catch (error) {
			if (isRefusal(error)) {
				// It says nothing of an earlier attempt that may still arrive.
				if (!lost.current) onSettled?.();
				throw error;
			}
			lost.current = { input, isFromBefore: false };
			if (!(await hasGone(input))) throw error;
		}
		lost.current = undefined;
		onSettled?.();
	}, []);
}
