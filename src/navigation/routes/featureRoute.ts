import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { LazyComponent } from "./lazyScreen";
import type { Place, RouteName } from "./places";

/** A screen as its feature lists it in `routes.tsx`. */
export interface FeatureRoute {
	name: RouteName;
	/** A `lazyScreen`, so that its code loads when it first opens. */
	screen: ComponentType & Partial<Pick<LazyComponent, "fetch">>;
	/** Only where one name has different screens: the places that show this one. */
	places?: readonly Place[];
	options?: NativeStackNavigationOptions;
	/** Stands on white in place of the app's ground, also while its code loads. */
	isOnWhite?: boolean;
}
