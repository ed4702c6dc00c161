import { useNavigation } from "@react-navigation/native";
import { needsParams } from "@/components/NeedsParams";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { open, type ParamsOf, type RouteName, useParams } from "@/navigation/routes";
import { LineItemUpsertEnum } from "../../utils/vocabulary";
import { LineItemSelectorLoader } from "./LineItemSelectorLoader";
import type { PickedLineItem } from "./pickedLineItem";

/** Adds products and services to any work object. The screen that opened it decides what happens with a selection. */
export const LineItemSelectorNavigator = needsParams(["postSelectRoute"], () => {
	const params = useParams("LineItemSelector");
	const { postSelectRoute, postSelectRouteParams, handleSelection } = params;
	const navigation = useNavigation();
	const closeScreen = useCloseScreen();

	// Asserted, since only the opening screen knows which route this is.
	const openLineItemForm = (lineItemUpsertType: LineItemUpsertEnum, formParams: object) =>
		open(postSelectRoute, {
			...formParams,
			...postSelectRouteParams,
			lineItemUpsertType,
		} as ParamsOf<RouteName>);

	async function submitSelection(pickedItems: PickedLineItem | PickedLineItem[]) {
		// While the screen closes, a second tap would add the same line items again.
		if (!navigation.isFocused()) return;
		const submission = handleSelection?.(pickedItems);
		if (submission) {
			const result = await submission;
			// False means that the user has cancelled.
			if (result !== false) closeScreen();
			return;
		}
		const lineItem = Array.isArray(pickedItems) ? pickedItems[0] : pickedItems;
		openLineItemForm(LineItemUpsertEnum.Add, { lineItem });
	}

	return (
		<LineItemSelectorLoader
			showImages={params.showImages}
			multiSelect={params.multiSelect}
			handleSubmit={submitSelection}
			handleOnCreateLineItemPress={(searchTerm, returnsToList) =>
				openLineItemForm(LineItemUpsertEnum.Create, { searchTerm, returnsToList })
			}
		/>
	);
});
