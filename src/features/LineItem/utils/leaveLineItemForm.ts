import { StackActions } from "@react-navigation/native";
import { LINE_ITEM_SELECTOR_ROUTE, navigateBack, navigationRef } from "@/navigation/routes";

/** Closes the form after a save, and also the product list below it, unless products are still selected there. */
export function leaveLineItemForm(): void {
	const { routes = [], index = 0 } = navigationRef.current?.getRootState() ?? {};
	const { returnsToList }: { returnsToList?: boolean } = routes[index]?.params ?? {};
	const isAboveProductList = routes[index - 1]?.name === LINE_ITEM_SELECTOR_ROUTE;
	if (isAboveProductList && !returnsToList) navigationRef.current?.dispatch(StackActions.pop(2));
	else navigateBack();
}
