import { ApolloLink } from "@apollo/client";
import { Observable } from "rxjs";
import type { WriteContext } from "./operationContext";

/** Forwards an operation once all earlier ones with the same `serializationKey` have ended. */
export function createSerializingLink(): ApolloLink {
	const lines = new Map<string, (() => void)[]>();

	return new ApolloLink((operation, forward) => {
		const { serializationKey } = operation.getContext() as WriteContext;
		if (!serializationKey) return forward(operation);
		return new Observable<ApolloLink.Result>((observer) => {
			const line = lines.get(serializationKey) ?? [];
			lines.set(serializationKey, line);
			const start = () => {
				observer.add(forward(operation).subscribe(observer));
			};
			observer.add(() => {
				const wasFirst = line[0] === start;
				line.splice(line.indexOf(start), 1);
				if (wasFirst) line[0]?.();
			});
			if (line.push(start) === 1) start();
		});
	});
}
