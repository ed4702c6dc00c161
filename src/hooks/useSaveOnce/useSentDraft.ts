import { useEffect, useState } from "react";
import { useIsMounted } from "@/hooks/useIsMounted";
import {
	buildCustomId,
	LocalCacheKeys,
	useLocalCache,
	writeDraftNow,
} from "@/providers/LocalCache";
import { inTime } from "@/utils/inTime";
import { isDeviceOnline } from "@/utils/network";
import { type Attempts, attemptsInMemory, attemptsOnPhone } from "./attempts";
import { type Saving, settle } from "./createSaveOnce";

/** How long a form with a draft waits for the search before it opens, in milliseconds. */
const LOOK_LIMIT = 5000;

export interface FormAttempts extends Attempts {
	/** The key and id of the form's draft. */
	key?: LocalCacheKeys;
	id?: string | string[];
}

/**
 * The attempts of a form that creates a record. They outlive its draft, which is removed when the app is updated. `part`
 * names a record that is created before the form's own.
 */
export function useFormAttempts(
	key?: LocalCacheKeys,
	id?: string | string[],
	part?: string,
): FormAttempts {
	const isMounted = useIsMounted();
	const [attempts] = useState((): FormAttempts => {
		if (!key || key === LocalCacheKeys.INVALID) return attemptsInMemory();
		const onPhone = attemptsOnPhone([key, buildCustomId(id), part].filter(Boolean).join(":"));
		return {
			key,
			id,
			read: onPhone.read,
			write(left, isSaved) {
				// A form that was closed keeps its draft and attempts. `useSentDraft` removes them when it is reopened.
				if (isSaved && !isMounted()) return;
				writeDraftNow();
				onPhone.write(left);
			},
		};
	});
	return attempts;
}

/**
 * Searches, as a form opens, for records that were created although the form was closed or the app ended before the
 * answer. If one is found, its draft is removed and `onOtherFound` is called. The draft stays if it was changed since,
 * or if the outcome is unclear: then the next save searches first. Returns true while the form has to wait.
 */
export function useSentDraft<Input, Result>(
	saving: Saving<Input, Result>,
	attempts: FormAttempts,
	keepsDraft: (sent: Input) => boolean = () => false,
): boolean {
	const draft = useLocalCache(attempts.key ?? LocalCacheKeys.INVALID, attempts);
	const [sent] = useState(attempts.read);
	const [hasDraft] = useState(() => sent.length > 0 && draft.applyFromLocalCache() !== undefined);
	const [isKept] = useState(() => hasDraft && sent.some(({ input }) => keepsDraft(input as Input)));
	// Offline the search can't succeed, so the form opens at once.
	const [isWaiting, setIsWaiting] = useState(() => hasDraft && !isKept && isDeviceOnline());
	// biome-ignore lint/correctness/useExhaustiveDependencies: only once, as the form opens
	useEffect(() => {
		if (isKept) return;
		let isShown = !isWaiting;
		const looks = sent.map((attempt) => {
			const isChanged = () => hasDraft && (isShown || (draft.keptAt() ?? 0) > attempt.at);
			const onOtherFound: typeof saving.onOtherFound = (...found) => {
				if (hasDraft) draft.removeLocalCache();
				saving.onOtherFound?.(...found);
			};
			return settle(
				{ ...saving, onOtherFound },
				attempts,
				attempt,
				(isFound) => isFound && isChanged(),
			);
		});
		void inTime(Promise.all(looks), LOOK_LIMIT)
			.catch(() => undefined)
			.then(() => {
				isShown = true;
				// `removeLocalCache` removes the draft once more in a timer. The form must not open before that.
				setTimeout(() => setIsWaiting(false));
			});
	}, []);
	return isWaiting;
}
