import { StackActions } from "@react-navigation/native";
import {
	CLIENT_SEARCH_ROUTE,
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	navigateOnCurrentTab,
	navigationRef,
	type ParamsOf,
} from "@/navigation/routes";

/**
 * Passes the new client to the flow that asked for it, or opens it. The callback runs while this screen is still on
 * top, which tells a new client from a picked one.
 */
export function navigateAfterSave(
	clientId: string,
	{ callback }: NonNullable<ParamsOf<"ClientCreate">> = {},
): void {
	if (!callback) {
		const params = { clientId, screen: ClientViewTabScreenName.ClientTab };
		return navigateOnCurrentTab({ name: CLIENT_VIEW_ROUTE, params });
	}
	const previousScreen = navigationRef.current?.getRootState()?.routes.at(-2)?.name;
	callback({ id: clientId });
	// The client was searched for before, so that list closes, too.
	navigationRef.dispatch(StackActions.pop(previousScreen === CLIENT_SEARCH_ROUTE ? 2 : 1));
}
