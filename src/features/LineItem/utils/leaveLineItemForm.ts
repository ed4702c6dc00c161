import { StackActions } from "@react-navigation/native";
import { LINE_ITEM_SELECTOR_ROUTE, navigateBack, navigationRef } from "@/navigation/routes";

/** After a save: the products that the line was picked from have served their purpose too. */
export function leaveLineItemForm(): void {
	const { routes = [], index = 0 } = navigationRef.current?.getRootState() ?? {};
	const isFromPicker = routes[index - 1]?.name === LINE_ITEM_SELECTOR_ROUTE;
	if (isFromPicker) navigationRef.current?.dispatch(StackActions.pop(2));
	else navigateBack();
}
