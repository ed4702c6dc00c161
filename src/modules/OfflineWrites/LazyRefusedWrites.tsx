import { lazy, Suspense, useState } from "react";
import { merge } from "rxjs";
import { storedWrites, storedWritesChanged } from "@/graphql/offline";
import { useObservedValue } from "@/utils/useObservedValue";
import { isSendingBeforeLeaving } from "./isSendingBeforeLeaving";

const RefusedWrites = lazy(async () => ({
	default: (await import("./RefusedWrites")).RefusedWrites,
}));

const changes = merge(storedWritesChanged, isSendingBeforeLeaving);
const hasSomethingToShow = () =>
	isSendingBeforeLeaving.value ||
	storedWrites().some(([, { refusal }]) => refusal && !refusal.isRead);

/** Loads `RefusedWrites` only if there is something to tell. On most days there isn't. */
export function LazyRefusedWrites() {
	const isNeeded = useObservedValue(changes, hasSomethingToShow);
	const [wasNeeded, setWasNeeded] = useState(false);
	if (isNeeded && !wasNeeded) setWasNeeded(true);
	return wasNeeded ? (
		<Suspense>
			<RefusedWrites />
		</Suspense>
	) : null;
}
