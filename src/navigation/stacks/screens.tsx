import type { ParamListBase } from "@react-navigation/native";
import {
	createNativeStackNavigator,
	type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { type ComponentType, Suspense } from "react";
import { standardHeader } from "@/components/NavigationHeader";
import { lazyNavigator, type Place, type RouteName, routePlaces, stackPlaces } from "../routes";
import { featureRoutes } from "./featureRoutes";
import { NotBuiltYet } from "./NotBuiltYet";

type Navigators = Partial<Record<RouteName, ComponentType>>;

/** Routes that show a navigator of their own, made when first opened. */
const nesting: Navigators = Object.fromEntries(
	Object.entries(stackPlaces).map(([name, places]) => [
		name,
		lazyNavigator(async () => createStack(places)),
	]),
);

/** The screens of one place, in order; a route whose screen isn't built yet shows its name. */
export function screensOf(place: Place, own: Navigators = {}) {
	const navigators = { ...nesting, ...own };
	const modal = place.endsWith("Modal");
	return (Object.keys(routePlaces) as RouteName[])
		.filter((name) => routePlaces[name].includes(place))
		.map((name) => {
			const built = featureRoutes.filter((route) => route.name === name);
			const route =
				built.find(({ places }) => places?.includes(place)) ?? built.find(({ places }) => !places);
			return {
				name,
				component: route?.screen ?? navigators[name] ?? NotBuiltYet,
				options: {
					...(navigators[name] && { headerShown: false }),
					...(modal && { presentation: "modal" as const }),
					...route?.options,
				} satisfies NativeStackNavigationOptions,
				recordParam: route?.recordParam,
			};
		});
}

/** One record, one screen: another record of the same kind opens above it. */
const recordId =
	(param: string) =>
	({ params }: { params?: object }) => {
		const id = (params as Record<string, unknown> | undefined)?.[param];
		return id === undefined ? undefined : String(id);
	};

/** A stack that lists the screens of `places`, each loading its own code when it first opens. */
export function createStack(
	places: readonly Place[],
	screenOptions?: NativeStackNavigationOptions,
	own?: Navigators,
) {
	const Stack = createNativeStackNavigator<ParamListBase>();
	// Administrators and workers have some screens in common: each name may stand in a stack once.
	const all = places.flatMap((place) => screensOf(place, own));
	const screens = all.filter(({ name }, at) => all.findIndex((one) => one.name === name) === at);
	return function FeatureStack() {
		return (
			<Stack.Navigator
				screenOptions={{ ...standardHeader, ...screenOptions }}
				screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
			>
				{screens.map(({ name, component, options, recordParam }) => (
					<Stack.Screen
						key={name}
						name={name}
						component={component as ComponentType<object>}
						options={options}
						getId={recordParam ? recordId(recordParam) : undefined}
					/>
				))}
			</Stack.Navigator>
		);
	};
}
