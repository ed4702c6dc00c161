import { StackActions } from "@react-navigation/native";
import {
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	navigateOnCurrentTab,
	navigationRef,
	type ParamsOf,
} from "@/navigation/routes";

/**
 * Hands the new client to the flow that asked for him, or opens him. Whoever asked finds this screen still
 * on top, which tells a new client from a picked one.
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
	// The search lies between this screen and the one that opened it.
	navigationRef.dispatch(StackActions.pop(2));
}
