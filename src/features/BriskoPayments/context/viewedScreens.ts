import type { RouteName } from "@/navigation/routes";
import { storage, storeOptional, VISITED_SCREEN_PART } from "@/utils/storage";

const keyOf = (route: RouteName, uuid: string | undefined) => route + VISITED_SCREEN_PART + uuid;

/** Some screens are shown to each user only once per phone. */
export const hasViewedScreen = (route: RouteName, uuid: string | undefined): boolean =>
	storage.readBoolean(keyOf(route, uuid)) === true;

export const markScreenAsVisited = (route: RouteName, uuid: string | undefined): void =>
	storeOptional(keyOf(route, uuid), true);
