import type { RouteName } from "@/navigation/routes";
import { storage, storeOptional, VISITED_SCREEN_PART } from "@/utils/storage";

const viewedScreenKey = (route: RouteName, uuid: string | undefined): string =>
	`${route}${VISITED_SCREEN_PART}${uuid}`;

/** Some screens are shown to each user only once per phone. */
export const hasViewedScreen = (route: RouteName, uuid: string | undefined): boolean =>
	storage.readBoolean(viewedScreenKey(route, uuid)) === true;

export const markScreenAsVisited = (route: RouteName, uuid: string | undefined): void =>
	storeOptional(viewedScreenKey(route, uuid), true);
