import { StackActions } from "@react-navigation/native";
import { LINE_ITEM_SELECTOR_ROUTE, navigateBack, navigationRef } from "@/navigation/routes";

/** Closes the form after a save, and also the product list below it, unless products are still selected there. */
export function leaveLineItemForm(): void {
	const { routes = [], index = 0 } = navigationRef.current?.getRootState() ?? {};
	const params: { returnsToList?: boolean } = routes[index]?.params ?? {};
	const isFromPicker = routes[index - 1]?.name === LINE_ITEM_SELECTOR_ROUTE;
	if (isFromPicker && !params.returnsToList) navigationRef.current?.dispatch(StackActions.pop(2));
	else navigateBack();
}
