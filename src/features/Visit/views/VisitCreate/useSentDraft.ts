import { useEffect, useState } from "react";
import { type Attempt, isSame } from "@/hooks/useSaveOnce";
import type { NewVisit } from "@/hooks/useVisitCreate";
import type { LocalCache } from "@/providers/LocalCache";
import { inTime } from "@/utils/inTime";

const LOOK_LIMIT = 5000;

interface SentDraft {
	draft: LocalCache;
	/** The visit that the draft holds, and what was sent of it. */
	read: () => { visit: NewVisit; sentVisits: readonly Attempt[] };
	findSaved: (visit: NewVisit) => Promise<unknown>;
}

/**
 * A visit may have been made though the app ended before it knew: then its draft goes, and the form begins
 * anew. Whoever chose the next day in it would move the visit that is there. True while that isn't known;
 * without an answer the draft stays.
 */
export function useSentDraft({ draft, read, findSaved }: SentDraft): boolean {
	const [sent] = useState(() => {
		const { visit, sentVisits } = read();
		return isSame(sentVisits.at(-1)?.input, visit) ? visit : undefined;
	});
	const [isLooking, setIsLooking] = useState(Boolean(sent));
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, before the form opens
	useEffect(() => {
		if (!sent) return;
		inTime(findSaved(sent), LOOK_LIMIT)
			.catch(() => undefined)
			.then((saved) => {
				if (saved) draft.removeLocalCache();
				// It goes a moment later.
				setTimeout(() => setIsLooking(false));
			});
	}, [sent]);
	return isLooking;
}
