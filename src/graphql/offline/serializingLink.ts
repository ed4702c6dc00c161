/*
 * Keeps one queue for each key, with the operation in flight at its head. When that one ends, the
 * next is sent.
 */
import { ApolloLink } from "@apollo/client";
import { Observable } from "rxjs";
import type { WriteContext } from "./operationContext";

/** Forwards an operation once all earlier ones with the same `serializationKey` have ended. */
export function createSerializingLink(): ApolloLink {
	const queues = new Map<string, (() => void)[]>();

	return new ApolloLink((operation, forward) => {
		const { serializationKey } = operation.getContext() as WriteContext;
		if (!serializationKey) return forward(operation);
		return new Observable<ApolloLink.Result>((observer) => {
			const queue = queues.get(serializationKey) ?? [];
			queues.set(serializationKey, queue);
			const sendOperation = () => {
				observer.add(forward(operation).subscribe(observer));
			};
			// Also runs on unsubscribing. An operation cancelled while it waits just leaves the
			// queue, as starting another would put two in flight.
			observer.add(() => {
				const wasFirst = queue[0] === sendOperation;
				queue.splice(queue.indexOf(sendOperation), 1);
				if (wasFirst) queue[0]?.();
			});
			// Queued before it is sent, since a synchronous answer runs the cleanup at once.
			queue.push(sendOperation);
			if (queue.length === 1) sendOperation();
		});
	});
}
