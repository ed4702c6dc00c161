import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { updateServiceTime } from "@/utils/network";

/** Stores when an operation started, for error reports, and reads the service's time from the response. */
export const createRoundTripLink = () =>
	new ApolloLink((operation, forward) => {
		const start = Date.now();
		operation.setContext({ start });
		return forward(operation).pipe(
			tap(() => updateServiceTime(operation.getContext().response as Response | undefined, start)),
		);
	});
