import * as names from "./names";
import { navigationRef } from "./navigationRef";
import { open, type Target } from "./open";
import { type RouteName, routePlaces } from "./places";

/** Whether the signed-in person's screens are up; neither the start picture nor the signing in counts. */
export const isSignedInRootReady = (): boolean =>
	Boolean(navigationRef.current?.getRootState()?.routeNames.includes(names.MAIN_TABS_ROUTE));

/**
 * The screens for signing in and all others stand in different roots, never at the same time. A new owner
 * is asked some questions first, which nothing may interrupt.
 */
function canOpen(name: RouteName): boolean {
	if (!navigationRef.isReady()) return false;
	if (routePlaces[name].includes("signIn")) return !isSignedInRootReady();
	const open = navigationRef.getRootState()?.routes;
	return Boolean(open?.some((route) => route.name === names.MAIN_TABS_ROUTE));
}

let waiting: { name: RouteName; run: () => void }[] = [];

function openWaiting(): void {
	const now = waiting.filter(({ name }) => canOpen(name));
	waiting = waiting.filter((one) => !now.includes(one));
	for (const { run } of now) run();
}

/** Runs once that screen can be opened. */
export function whenReadyFor(name: RouteName, run: () => void): void {
	waiting.push({ name, run });
	openWaiting();
}

/**
 * Like `navigate`, but a call from before the route's own root stands waits for it. They run in order.
 */
export function navigateWhenReady<Name extends RouteName>({
	name,
	params,
}: Target<Name>): Promise<void> {
	return new Promise((resolve) =>
		whenReadyFor(name, () => {
			open(name, params);
			resolve();
		}),
	);
}

// The reference passes these on to the container as soon as there is one.
navigationRef.addListener("ready", openWaiting);
navigationRef.addListener("state", openWaiting);

/** What one person was about to see isn't for the next. */
export const forgetWaitingNavigation = (): void => {
	waiting = [];
};
