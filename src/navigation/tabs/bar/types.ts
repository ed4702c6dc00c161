import type { RouteName } from "@/navigation/routes";
import type { IconName } from "@/tessaline";

export interface BottomTabItem {
	/** The tab's route. */
	id: RouteName;
	name: string;
	/** "timer" marks the tab whose icon becomes a turning clock. */
	iconName: IconName;
	route: RouteName;
	params: { screen: RouteName };
	/** Nothing stands there yet: whether the person gets this tab isn't known. */
	isPlaceOnly?: boolean;
	/** How much waits there, which stands over the icon. */
	useCount?: () => number | undefined;
	/** Called first when the tab is pressed. */
	recordAnalyticsEvent?: () => void;
}
