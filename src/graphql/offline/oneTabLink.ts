import { ApolloLink } from "@apollo/client";
import { Observable } from "rxjs";
import { locks } from "@/platform/locks";
import type { WriteContext } from "./operationContext";
import { getStoredWrite } from "./storedWrites";

/** Only one browser tab sends a stored write. Other tabs that have loaded it wait. */
export const createOneTabLink = () =>
	new ApolloLink((operation, forward) => {
		const { storedAs } = operation.getContext() as WriteContext;
		if (!storedAs) return forward(operation);
		return new Observable<ApolloLink.Result>((observer) =>
			locks.hold(storedAs, (hadToWait) => {
				if (hadToWait) {
					const write = getStoredWrite(storedAs);
					if (!write || write.refusal) return observer.error(new Error("Another tab has sent it"));
				}
				observer.add(forward(operation).subscribe(observer));
			}),
		);
	});
