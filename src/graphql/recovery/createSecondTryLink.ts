import { ApolloLink } from "@apollo/client";
import { isQueryOperation } from "@apollo/client/utilities";
import { defer, retry, tap, throwError, timer } from "rxjs";
import { isDeviceOnline } from "@/utils/network";
import { isOutage } from "./isOutage";

const PAUSE = 1000;

/** Who has waited that long for nothing is told so. */
const PATIENCE = 10_000;

/**
 * Asks what a screen shows once more before anybody hears that it failed: most failures are over a second later,
 * and what isn't known yet looks like "off" or "none" on many a screen. Without a network there is nothing to
 * wait for. Never a write, which may have been done, unless it says `asksOnce: false`: done twice it is the same.
 */
export function createSecondTryLink() {
	/** Questions whose failure is known: those are asked again at longer and longer intervals. */
	const failed = new Set<string>();
	return new ApolloLink((operation, forward) => {
		const { asksOnce } = operation.getContext() as { asksOnce?: boolean };
		if (asksOnce ?? !isQueryOperation(operation.query)) return forward(operation);
		const question = `${operation.operationName} ${JSON.stringify(operation.variables)}`;
		const asked = Date.now();
		return defer(() => forward(operation)).pipe(
			retry({
				count: 1,
				delay: (error) =>
					!failed.has(question) &&
					isOutage(error) &&
					isDeviceOnline() &&
					Date.now() - asked < PATIENCE
						? timer(PAUSE * (0.8 + Math.random() / 5))
						: throwError(() => error),
			}),
			tap({ next: () => failed.delete(question), error: () => failed.add(question) }),
		);
	});
}
