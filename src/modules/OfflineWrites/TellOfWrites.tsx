import { lazy, Suspense, useState } from "react";
import { merge } from "rxjs";
import { storedWrites, storedWritesChanged } from "@/graphql/offline";
import { useObserved } from "@/utils/useObserved";
import { sendingFirst } from "./sendingFirst";

const RefusedWrites = lazy(async () => ({
	default: (await import("./RefusedWrites")).RefusedWrites,
}));

const changes = merge(storedWritesChanged, sendingFirst);
const isAnythingToTell = () =>
	sendingFirst.value || storedWrites().some(([, { refusal }]) => refusal && !refusal.isRead);

/** Loads `RefusedWrites` only if there is something to tell. On most days there isn't. */
export function TellOfWrites() {
	const isNeeded = useObserved(changes, isAnythingToTell);
	const [wasNeeded, setWasNeeded] = useState(false);
	if (isNeeded && !wasNeeded) setWasNeeded(true);
	return wasNeeded ? (
		<Suspense>
			<RefusedWrites />
		</Suspense>
	) : null;
}
