import { StackActions } from "@react-navigation/native";
import {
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
	callback({ id: clientId });
	// Closes this screen and the search below it.
	navigationRef.dispatch(StackActions.pop(2));
}
