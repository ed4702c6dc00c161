import { useRoute } from "@react-navigation/native";
import {
	CLIENT_CREATE_ROUTE,
	CLIENT_SEARCH_ROUTE,
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	navigationRef,
	open,
	push,
} from "@/navigation/routes";
import type { IconName } from "@/tessaline";

export interface ActionItemClient {
	id: string;
	name?: string | null;
	isCompany?: boolean | null;
	secondaryName?: string | null;
}

export interface ClientAction {
	canEdit: boolean;
	client?: ActionItemClient | null;
	/** `isNew`: the client was just created. */
	onClientSelect?: (clientId: string, isNew: boolean) => void;
	/** `isFirst`: no client was set before. */
	onPress?: (isFirst: boolean) => void;
	/** Whether the user has the right "viewClients". */
	canViewClients: boolean;
	allowClientCreation?: boolean;
}

const isClientCreateOnTop = () =>
	navigationRef.current?.getRootState()?.routes.at(-1)?.name === CLIENT_CREATE_ROUTE;

/** What a press on the client's row does: select a client, open it, or nothing. */
export function useClientAction({
	canEdit,
	client,
	onClientSelect,
	onPress,
	canViewClients,
	allowClientCreation = true,
}: ClientAction): { actionIcon?: IconName; onPress?: () => void } {
	const { name: returnRoute, params: returnParams } = useRoute();
	if (canEdit && onClientSelect) {
		return {
			actionIcon: client ? "longArrowRight" : "add",
			onPress: () => {
				onPress?.(!client);
				push(CLIENT_SEARCH_ROUTE, {
					returnRoute,
					returnParams,
					allowClientCreation,
					callback: ({ id }: { id: string }) => onClientSelect(id, isClientCreateOnTop()),
				});
			},
		};
	}
	if (canEdit || !canViewClients || !client) return {};
	return {
		actionIcon: "link",
		onPress: () =>
			open(CLIENT_VIEW_ROUTE, {
				clientId: client.id,
				screen: ClientViewTabScreenName.ClientTab,
			}),
	};
}
