import { lazy, Suspense, useState, useSyncExternalStore } from "react";
import { merge } from "rxjs";
import { storedWrites, storedWritesChanged } from "@/graphql/offline";
import { sendingFirst } from "./sendingFirst";

const RefusedWrites = lazy(async () => ({
	default: (await import("./RefusedWrites")).RefusedWrites,
}));

const changes = merge(storedWritesChanged, sendingFirst);
const follow = (onChange: () => void) => {
	const subscription = changes.subscribe(onChange);
	return () => subscription.unsubscribe();
};
const isAnythingToTell = () =>
	sendingFirst.value || storedWrites().some(([, { refusal }]) => refusal && !refusal.isRead);

/** Loads `RefusedWrites` only if there is something to tell. On most days there isn't. */
export function TellOfWrites() {
	const isNeeded = useSyncExternalStore(follow, isAnythingToTell);
	const [wasNeeded, setWasNeeded] = useState(false);
	if (isNeeded && !wasNeeded) setWasNeeded(true);
	return wasNeeded ? (
		<Suspense>
			<RefusedWrites />
		</Suspense>
	) : null;
}
