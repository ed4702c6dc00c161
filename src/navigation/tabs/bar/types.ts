import type { RouteName } from "@/navigation/routes";
import type { IconName } from "@/tessaline";

export interface BottomTabItem {
	/** The tab's route. */
	id: RouteName;
	name: string;
	/** The icon "timer" becomes a turning clock while a timer runs. */
	iconName: IconName;
	route: RouteName;
	params: { screen: RouteName };
	/** Reserves the space of a tab until it is known whether the user may see it. */
	isPlaceholder?: boolean;
	/** The number shown above the icon. */
	useCount?: () => number | undefined;
	/** Called before the tab opens. */
	recordAnalyticsEvent?: () => void;
}
