/*
 * Draws the tabs of the current layout, one navigator at a time, inside the provider that tells
 * the bars whether to show. A change of layout unmounts the old navigator and mounts the new one.
 * A layout that matches none of the three leaves just the coloured background.
 */
import { useContext } from "react";
import { View } from "react-native";
import { BottomTabVisibilityProvider } from "@/components/BottomTabs";
import { UnreadConversationCountProvider } from "@/features/SmsCommunication/hooks/unreadConversationCount";
import { buildThemedStyles } from "@/tessaline";
import { LayoutContext } from "../layout/LayoutProvider";
import { FlatNavTabsNavigation } from "./FlatNavTabsNavigation";
import { MainTabsNavigation } from "./MainTabsNavigation";
import { POSTabsNavigation } from "./POSTabsNavigation";

export function MainTabs() {
	const { layout } = useContext(LayoutContext);
	const styles = useStyles();
	return (
		<BottomTabVisibilityProvider>
			<View style={styles.layout}>
				{layout === "flattened" ? <FlatNavTabsNavigation /> : null}
				{layout === "pointOfSale" ? <POSTabsNavigation /> : null}
				{layout === "classic" ? (
					<UnreadConversationCountProvider>
						<MainTabsNavigation />
					</UnreadConversationCountProvider>
				) : null}
			</View>
		</BottomTabVisibilityProvider>
	);
}

/**
 * Fills the screen, so the surface colour shows wherever a navigator draws nothing.
 */
const useStyles = buildThemedStyles((tokens) => ({
	layout: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
