import { BehaviorSubject } from "rxjs";
import { leadsSomewhere } from "./deepLinks";
import type { RouteName } from "./places";

/** What somebody followed to get into the app. */
export type IncomingLink =
	/** One of the app's own addresses: "brisko://…". */
	| { link: string }
	/** A screen, already checked, that a link named before the app was installed or opened. */
	| { name: RouteName; params?: object }
	/** The money home, or the activation of a new card. */
	| { money: "home" | "card" };

export const DEEP_LINK_PREFIX = "brisko://";

/**
 * The newest link that hasn't been opened yet, however it came. Each is opened once; `src/navigation/links`
 * decides when.
 */
export const pendingLink = new BehaviorSubject<IncomingLink | undefined>(undefined);

/**
 * Follows one of the app's own addresses, as if it had come from outside. Any other does nothing, and one
 * that leads nowhere never takes the place of a link that waits.
 */
export function followLink(link: string): void {
	if (!link.startsWith(DEEP_LINK_PREFIX)) return;
	const [route = ""] = link.slice(DEEP_LINK_PREFIX.length).split("?");
	if (leadsSomewhere(route) || !pendingLink.value) pendingLink.next({ link });
}
