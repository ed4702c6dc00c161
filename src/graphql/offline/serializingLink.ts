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
			const start = () => {
				observer.add(forward(operation).subscribe(observer));
			};
			observer.add(() => {
				const wasFirst = queue[0] === start;
				queue.splice(queue.indexOf(start), 1);
				if (wasFirst) queue[0]?.();
			});
			if (queue.push(start) === 1) start();
		});
	});
}
