import { useRoute } from "@react-navigation/native";
import { memo, type ReactNode } from "react";
import { useIntl } from "react-intl";
import {
	navigateBack,
	PROPERTY_SEARCH_ROUTE,
	PROPERTY_UPSERT_ROUTE,
	push,
} from "@/navigation/routes";
import { ActionItem, type IconName } from "@/tessaline";
import { messages } from "./messages";

interface PropertyAction {
	/** The selected property. */
	property?: object | null;
	client?: { id: string } | null;
	clientHasProperties: boolean;
	onPropertySelect?: (propertyId: string) => void;
}

interface SavedClient {
	client?: { clientProperties: { nodes: readonly { id: string }[] } } | null;
}

/** Opens the client's properties, or the form for the first one. */
function usePropertyAction({
	property,
	client,
	clientHasProperties,
	onPropertySelect,
}: PropertyAction): { actionIcon: IconName; onPress: () => void } {
	const { name: returnRoute, params: returnParams } = useRoute();
	const onPress = () => {
		if (!client || !onPropertySelect) return;
		if (clientHasProperties) {
			push(PROPERTY_SEARCH_ROUTE, {
				clientId: client.id,
				returnRoute,
				returnParams,
				callback: ({ id }: { id: string }) => onPropertySelect(id),
			});
			return;
		}
		push(PROPERTY_UPSERT_ROUTE, {
			clientId: client.id,
			onSubmitSuccess: (savedClient: SavedClient) => {
				onPropertySelect(savedClient.client?.clientProperties.nodes[0]?.id ?? "");
				navigateBack();
			},
		});
	};
	return { actionIcon: property ? "longArrowRight" : "add", onPress };
}

export const PropertyActionItem = memo(function PropertyActionItem({
	children,
	...propertyAction
}: PropertyAction & { children?: ReactNode }) {
	const { formatMessage } = useIntl();
	const { actionIcon, onPress } = usePropertyAction(propertyAction);
	return (
		<ActionItem
			icon="property"
			iconColor="greyBlue"
			title={propertyAction.property ? undefined : formatMessage(messages.propertyDefaultTitle)}
			actionIcon={actionIcon}
			actionIconColour="interactive"
			actionIconAlignment="flex-start"
			onPress={onPress}
		>
			{children}
		</ActionItem>
	);
});
