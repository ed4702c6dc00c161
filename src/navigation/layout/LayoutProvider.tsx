import { createContext, type PropsWithChildren, useContext, useLayoutEffect, useMemo } from "react";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";
import { findUnavailableRoutes, type Layout, type RouteName, setCurrentLayout } from "../routes";

interface LayoutContextValue {
	layout: Layout;
	/** Routes that this user's navigators leave out. */
	unavailableRoutes: readonly RouteName[];
	/** When this changes, the navigator closes everything and starts again at its first screen. */
	restartKey?: string;
}

export const LayoutContext = createContext<LayoutContextValue>({
	layout: "classic",
	unavailableRoutes: [],
});

function useLayout(): Layout {
	const { can } = useAuthorize();
	const isAccountKnown = Boolean(useAccountContext().account.createdAt);
	// Until the service has answered, the layout of the last sign-in is used: a change would restart the navigation.
	const wasFlattened = useContext(SessionContext).session?.canViewFlattenedNav;
	if (can("viewFlattenedNav") || (wasFlattened && !isAccountKnown)) return "flattened";
	return can("viewMobilePOSPilot") ? "pointOfSale" : "classic";
}

/** Determines the signed-in user's tabs, for the navigators and for all code that opens screens. */
export function LayoutProvider({ children }: PropsWithChildren) {
	const layout = useLayout();
	const { can } = useAuthorize();
	const { admin: isAdmin } = useUserContext().user;
	const canViewMessages = can("viewMessageCenterMessages");
	const value = useMemo(
		() => ({
			layout,
			unavailableRoutes: findUnavailableRoutes({ layout, isAdmin, canViewMessages }),
		}),
		[layout, isAdmin, canViewMessages],
	);
	useLayoutEffect(() => setCurrentLayout(value.layout, value.unavailableRoutes), [value]);
	return <LayoutContext value={value}>{children}</LayoutContext>;
}
