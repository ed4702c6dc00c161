import { StackActions } from "@react-navigation/native";
import { LINE_ITEM_SELECTOR_ROUTE, navigateBack, navigationRef } from "@/navigation/routes";

/** Closes the form after a save, and the product list from which the line was picked. */
export function leaveLineItemForm(): void {
	const { routes = [], index = 0 } = navigationRef.current?.getRootState() ?? {};
	const isFromPicker = routes[index - 1]?.name === LINE_ITEM_SELECTOR_ROUTE;
	if (isFromPicker) navigationRef.current?.dispatch(StackActions.pop(2));
	else navigateBack();
}
