import { createContext, type PropsWithChildren, useContext, useMemo } from "react";
import { useCurrentRoute } from "@/hooks/useCurrentRoute";
import { ROUTES_WITHOUT_BOTTOM_TABS, type RouteName } from "@/navigation/routes";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";

export function createBottomTabVisibilityContext() {
	const Context = createContext({ isBottomTabVisible: true });
	Context.displayName = "BottomTabVisibilityContext";

	/** Provides whether the tab bar is visible, to the bar itself and to screens that leave room for it. */
	function Provider({ children }: PropsWithChildren) {
		const { session } = useContext(SessionContext);
		const { loading } = useUserContext();
		const route = useCurrentRoute()?.name as RouteName | undefined;
		const hasRouteTabs = !route || !ROUTES_WITHOUT_BOTTOM_TABS.includes(route);
		const isBottomTabVisible = Boolean(session?.accountId) && !loading && hasRouteTabs;
		const value = useMemo(() => ({ isBottomTabVisible }), [isBottomTabVisible]);
		return <Context value={value}>{children}</Context>;
	}
	return { Context, Provider };
}

export const { Context: BottomTabVisibilityContext, Provider: BottomTabVisibilityProvider } =
	createBottomTabVisibilityContext();
