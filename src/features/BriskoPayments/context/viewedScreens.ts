import type { RouteName } from "@/navigation/routes";
import { remember, storage } from "@/utils/storage";

const keyOf = (route: RouteName, uuid: string | undefined) => `${route}-visited-${uuid}`;

/** Some screens are shown to each user only once per phone. */
export const hasViewedScreen = (route: RouteName, uuid: string | undefined): boolean =>
	storage.readBoolean(keyOf(route, uuid)) === true;

export const markScreenAsVisited = (route: RouteName, uuid: string | undefined): void =>
	remember(keyOf(route, uuid), true);
