import { ApolloLink } from "@apollo/client";
import { isQueryOperation } from "@apollo/client/utilities";
import { defer, retry, tap, throwError, timer } from "rxjs";
import { isDeviceOnline, outcomeOf, restWanted } from "@/utils/network";

const PAUSE = 1000;

/** After this time the user sees the error instead of waiting for another attempt. */
const PATIENCE = 10_000;

/**
 * Retries a failed query once before the screen sees the error. Most failures are over a second later, and on many
 * screens missing data looks like "off" or "none". It doesn't retry while the phone is offline.
 *
 * Mutations aren't retried, since they may have been done. One that may safely run twice sets `asksOnce: false`.
 *
 * An operation that the service turned away unprocessed (`unsent`) is retried until `PATIENCE` is over, mutations
 * too.
 */
export function createSecondTryLink() {
	/** Queries that have failed already. `askUntilAnswered` retries those, with growing pauses. */
	const failed = new Set<string>();
	return new ApolloLink((operation, forward) => {
		const { asksOnce = !isQueryOperation(operation.query) } = operation.getContext() as {
			asksOnce?: boolean;
		};
		const question = `${operation.operationName} ${JSON.stringify(operation.variables)}`;
		const asked = Date.now();
		const mayGoAgain = (error: unknown, attempt: number) => {
			const outcome = outcomeOf(error);
			if (outcome === "unsent") return true;
			return !asksOnce && attempt === 1 && outcome !== "refused";
		};
		return defer(() => forward(operation)).pipe(
			retry({
				delay(error, attempt) {
					const rest = Math.max(PAUSE * (0.8 + Math.random() / 5), restWanted(error));
					return mayGoAgain(error, attempt) &&
						!failed.has(question) &&
						isDeviceOnline() &&
						Date.now() - asked + rest < PATIENCE
						? timer(rest)
						: throwError(() => error);
				},
			}),
			tap({
				next: () => failed.delete(question),
				error: () => asksOnce || failed.add(question),
			}),
		);
	});
}
