import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { Layout } from "./layout";
import type { LazyComponent } from "./lazyScreen";
import type { RouteName, ScreenGroup } from "./screenGroups";

/** An entry of a feature's `routes.tsx`. */
export interface FeatureRoute {
	name: RouteName;
	/** Created by `lazyScreen`, so that its code loads when the screen first opens. */
	screen: ComponentType & Partial<Pick<LazyComponent, "fetch">>;
	/** Only if a route has different screens: the places that show this one. */
	groups?: readonly ScreenGroup[];
	/** Only if one layout has its own screen for a route that the other layouts have too. */
	layout?: Layout;
	options?: NativeStackNavigationOptions;
	/** Uses a white background instead of the app's grey one, also while loading. */
	isOnWhite?: boolean;
}
