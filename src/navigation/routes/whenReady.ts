import { navigationRef } from "./navigationRef";
import { open, type Target } from "./open";
import type { RouteName } from "./places";

let waiting: (() => void)[] = [];

function openWaiting(): void {
	if (!navigationRef.isReady()) return;
	const now = waiting;
	waiting = [];
	for (const run of now) run();
}

/** Like `navigate`, but a call from before the first screen stands waits for it. They run in order. */
export function navigateWhenReady<Name extends RouteName>({
	name,
	params,
}: Target<Name>): Promise<void> {
	return new Promise((resolve) => {
		waiting.push(() => {
			open(name, params);
			resolve();
		});
		openWaiting();
	});
}

// The reference passes these on to the container as soon as there is one.
navigationRef.addListener("ready", openWaiting);
navigationRef.addListener("state", openWaiting);

/** What one person was about to see isn't for the next. */
export const forgetWaitingNavigation = (): void => {
	waiting = [];
};
