import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { noteServiceTime } from "@/utils/network";

/** Notes when an operation left, so that the report of a failure can say how long it took, and the service's time. */
export const createRoundTripLink = () =>
	new ApolloLink((operation, forward) => {
		operation.setContext({ start: Date.now() });
		return forward(operation).pipe(
			tap(() => noteServiceTime(operation.getContext().response as Response | undefined)),
		);
	});
