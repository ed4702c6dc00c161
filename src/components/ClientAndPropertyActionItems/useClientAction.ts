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
	/** Also told whether that client was just made. */
	onClientSelect?: (clientId: string, isNew: boolean) => void;
	/** Told whether no client was set yet. */
	onPress?: (isFirst: boolean) => void;
	/** The right "viewClients". */
	canViewClients: boolean;
	allowClientCreation?: boolean;
}

const isClientCreateOnTop = () =>
	navigationRef.current?.getRootState()?.routes.at(-1)?.name === CLIENT_CREATE_ROUTE;

/** What a press on a client's row does: pick one, look at it, or nothing. */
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
