import { useEffect, useState } from "react";
import { useIsMounted } from "@/hooks/useIsMounted";
import {
	buildCustomId,
	LocalCacheKeys,
	useLocalCache,
	writeDraftNow,
} from "@/providers/LocalCache";
import { inTime } from "@/utils/inTime";
import { findSent } from "@/utils/sentOnce";
import { type Attempts, attemptsInMemory, attemptsOnPhone } from "./attempts";
import { findMade, isOneOf, type Saving, sentAtOf } from "./createSaveOnce";

/** In milliseconds, for a form with a draft to open. */
const LOOK_LIMIT = 5000;

export interface FormAttempts extends Attempts {
	/** Of the form's draft. */
	key?: LocalCacheKeys;
	id?: string | string[];
}

/** The attempts of a form that makes a record. They outlive its draft, which an update of the app removes. */
export function useFormAttempts(key?: LocalCacheKeys, id?: string | string[]): FormAttempts {
	const isMounted = useIsMounted();
	const [attempts] = useState((): FormAttempts => {
		if (!key || key === LocalCacheKeys.INVALID) return attemptsInMemory();
		const onPhone = attemptsOnPhone([key, buildCustomId(id)].filter(Boolean).join(":"));
		return {
			key,
			id,
			read: onPhone.read,
			write(left, isSaved) {
				// A form that was left still has its draft. Both go when it is opened again.
				if (isSaved && !isMounted()) return;
				writeDraftNow();
				onPhone.write(left);
			},
		};
	});
	return attempts;
}

/**
 * A record may have been made though its form was left, or the app ended, before the answer came. This looks for it
 * as the form opens, tells `onOtherFound` of it, and removes the draft that was sent. A draft that was changed since
 * stays, and so does one without an answer: the next save looks first. Returns whether the form has to wait.
 */
export function useSentDraft<Input, Result>(
	saving: Saving<Input, Result>,
	attempts: FormAttempts,
	/** The record of a draft may be incomplete, and the next save adds what it lacks. */
	keepsDraft = false,
): boolean {
	const draft = useLocalCache(attempts.key ?? LocalCacheKeys.INVALID, attempts);
	const [hasDraft] = useState(() => draft.applyFromLocalCache() !== undefined);
	const [sent] = useState(() => (keepsDraft && hasDraft ? [] : attempts.read()));
	const [isWaiting, setIsWaiting] = useState(hasDraft && sent.length > 0);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form opens
	useEffect(() => {
		let isShown = false;
		const looks = sent.map(async (attempt) => {
			const sentAt = sentAtOf(attempt);
			const trace = await findSent({ sentAt, isQuiet: true }, () => findMade(saving, attempt));
			const isChanged = hasDraft && (isShown || (draft.keptAt() ?? 0) > sentAt);
			if (trace.type === "unclear" || (trace.type === "found" && isChanged)) return;
			if (!attempts.read().some(isOneOf([attempt]))) return;
			attempts.write(attempts.read().filter((one) => !isOneOf([attempt])(one)));
			if (trace.type === "absent") return;
			if (hasDraft) draft.removeLocalCache();
			saving.onOtherFound?.(trace.found, attempt.input as Input);
		});
		void inTime(Promise.all(looks), LOOK_LIMIT)
			.catch(() => undefined)
			.then(() => {
				isShown = true;
				// The draft goes a moment later.
				setTimeout(() => setIsWaiting(false));
			});
	}, []);
	return isWaiting;
}
