import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { Layout } from "./layout";
import type { LazyComponent } from "./lazyScreen";
import type { Place, RouteName } from "./places";

/** A screen as its feature lists it in `routes.tsx`. */
export interface FeatureRoute {
	name: RouteName;
	/** A `lazyScreen`, so that its code loads when it first opens. */
	screen: ComponentType & Partial<Pick<LazyComponent, "fetch">>;
	/** Only where one name has different screens: the places that show this one. */
	places?: readonly Place[];
	/** Only where one layout shows a screen of its own under a name that the others know as well. */
	layout?: Layout;
	options?: NativeStackNavigationOptions;
	/** Stands on white in place of the app's ground, also while its code loads. */
	isOnWhite?: boolean;
}
