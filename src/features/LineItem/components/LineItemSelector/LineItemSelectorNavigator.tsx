import { useNavigation } from "@react-navigation/native";
import { needsParams } from "@/components/NeedsParams";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { open, type ParamsOf, type RouteName, useParams } from "@/navigation/routes";
import { LineItemUpsertEnum } from "../../utils/vocabulary";
import { LineItemSelectorLoader } from "./LineItemSelectorLoader";

/** Adds products and services to any work object: the opening screen decides what happens with a choice. */
export const LineItemSelectorNavigator = needsParams(["postSelectRoute"], () => {
	const params = useParams("LineItemSelector");
	const { postSelectRoute, postSelectRouteParams, handleSelection } = params;
	const navigation = useNavigation();
	const leave = useCloseScreen();
	const goOn = (more: object, lineItemUpsertType: LineItemUpsertEnum) =>
		open(postSelectRoute, {
			...more,
			...postSelectRouteParams,
			lineItemUpsertType,
		} as ParamsOf<RouteName>);
	return (
		<LineItemSelectorLoader
			showImages={params.showImages}
			multiSelect={params.multiSelect}
			handleSubmit={async (picked) => {
				// While the screen closes, a second tap would add the same lines again.
				if (!navigation.isFocused()) return;
				const handled = handleSelection?.(picked);
				if (handled) {
					if ((await handled) !== false) leave();
					return;
				}
				const lineItem = Array.isArray(picked) ? picked[0] : picked;
				goOn({ lineItem }, LineItemUpsertEnum.Add);
			}}
			handleOnCreateLineItemPress={(searchTerm, returnsToList) =>
				goOn({ searchTerm, returnsToList }, LineItemUpsertEnum.Create)
			}
		/>
	);
});
