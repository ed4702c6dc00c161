import { BehaviorSubject } from "rxjs";
import { isKnownLink } from "./deepLinks";
import type { RouteName } from "./screenGroups";

/** A link or notification that opened the app. */
export type IncomingLink =
	/** One of the app's own links: "brisko://…". */
	| { link: string }
	/** A checked screen from a link that was followed before the app was installed or opened. */
	| { name: RouteName; params?: object }
	/** The money area's home, or the activation of a new card. */
	| { money: "home" | "card" };

export const DEEP_LINK_PREFIX = "brisko://";

/** The newest link that hasn't been opened yet. Each link opens once; `src/navigation/links` decides when. */
export const pendingLink = new BehaviorSubject<IncomingLink | undefined>(undefined);

/**
 * Opens one of the app's own links as if it came from outside. Other links are ignored. A link that leads nowhere never
 * replaces a pending one.
 */
export function followLink(link: string): void {
	if (!link.startsWith(DEEP_LINK_PREFIX)) return;
	const [route = ""] = link.slice(DEEP_LINK_PREFIX.length).split("?");
	if (isKnownLink(route) || !pendingLink.value) pendingLink.next({ link });
}
