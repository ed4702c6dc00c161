import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { noteServiceTime } from "@/utils/network";

/** Notes when an operation left, so that the report of a failure can say how long it took, and the service's time. */
export const createRoundTripLink = () =>
	new ApolloLink((operation, forward) => {
		const start = Date.now();
		operation.setContext({ start });
		return forward(operation).pipe(
			tap(() => noteServiceTime(operation.getContext().response as Response | undefined, start)),
		);
	});
