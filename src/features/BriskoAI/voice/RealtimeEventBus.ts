import type { BusEvents } from "./events";

type Handler<Name extends keyof BusEvents> = (payload: BusEvents[Name]) => void;

/** Passes events between the parts of a spoken conversation, in the order in which they occur. */
export class RealtimeEventBus {
	private readonly handlers = new Map<string, ((payload: never) => void)[]>();

	subscribeToEvent<Name extends keyof BusEvents>(name: Name, handler: Handler<Name>): () => void {
		// Wrapped, since the same function may subscribe twice.
		const entry: Handler<Name> = (payload) => handler(payload);
		this.handlers.set(name, [...(this.handlers.get(name) ?? []), entry]);
		return () => {
			const others = this.handlers.get(name)?.filter((other) => other !== entry) ?? [];
			this.handlers.set(name, others);
		};
	}

	broadcast<Name extends keyof BusEvents>(name: Name, payload: BusEvents[Name]): void {
		for (const handler of this.handlers.get(name) ?? []) (handler as Handler<Name>)(payload);
	}
}
