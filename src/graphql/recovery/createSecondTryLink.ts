import { ApolloLink } from "@apollo/client";
import { isQueryOperation } from "@apollo/client/utilities";
import { defer, retry, tap, throwError, timer } from "rxjs";
import { isDeviceOnline, outcomeOf, restWanted } from "@/utils/network";

const PAUSE = 1000;

/** Who has waited that long for nothing is told so. */
const PATIENCE = 10_000;

/**
 * Asks what a screen shows once more before anybody hears that it failed: most failures are over a second later,
 * and what isn't known yet looks like "off" or "none" on many a screen. Without a network there is nothing to
 * wait for. Never a write, which may have been done, unless it says `asksOnce: false`: done twice it is the same.
 *
 * What the service has turned away unread goes again for as long as people wait, writes too.
 */
export function createSecondTryLink() {
	/** Questions whose failure is known: those are asked again at longer and longer intervals. */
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
