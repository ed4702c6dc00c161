import { useEffect } from "react";
import { Subject } from "rxjs";
import { useLatest } from "@/utils/useLatest";

/** Events between screens that don't know each other. Each event has one payload. */
interface EventEmitter<Events extends object> {
	emit<Key extends keyof Events>(key: Key, payload: Events[Key]): void;
	/** Listens until the returned function is called. */
	listen<Key extends keyof Events>(key: Key, listener: (payload: Events[Key]) => void): () => void;
}

export function createEventEmitter<Events extends object>(): EventEmitter<Events> {
	const events = new Subject<{ key: keyof Events; payload: unknown }>();
	return {
		emit: (key, payload) => events.next({ key, payload }),
		listen(key, listener) {
			const subscription = events.subscribe((event) => {
				if (event.key === key) listener(event.payload as Events[typeof key]);
			});
			return () => subscription.unsubscribe();
		},
	};
}

export function useSubscribeToEmitterEvent<Events extends object, Key extends keyof Events>({
	eventEmitter,
	listenerKey,
	listener,
}: {
	eventEmitter: EventEmitter<Events>;
	listenerKey: Key;
	listener: (payload: Events[Key]) => void;
}): void {
	const latest = useLatest(listener);
	useEffect(
		() => eventEmitter.listen(listenerKey, (payload) => latest.current(payload)),
		[eventEmitter, listenerKey],
	);
}
