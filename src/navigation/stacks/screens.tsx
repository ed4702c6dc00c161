import type { ParamListBase } from "@react-navigation/native";
import {
	createNativeStackNavigator,
	type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { type ComponentType, useContext } from "react";
import { standardHeader } from "@/components/NavigationHeader";
import { LayoutContext } from "../layout/LayoutProvider";
import {
	BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	type FeatureRoute,
	lazyNavigator,
	MONEY_MANAGEMENT_STACK_ROUTE,
	type Place,
	POS_PAYMENTS_SET_UP_STACK_ROUTE,
	type RouteName,
	recordId,
	recordParams,
	routePlaces,
	routesAt,
	stackPlaces,
} from "../routes";
import { featureRoutes } from "./featureRoutes";
import { PaddedScreenFrame, ScreenFrame } from "./ScreenFrame";
import { useAskForNotices } from "./useAskForNotices";

type Navigators = Partial<Record<RouteName, ComponentType>>;

/** What every stack of the app begins with: a new screen slides in from the right. */
export const sharedScreenOptions: NativeStackNavigationOptions = {
	...standardHeader,
	animation: "ios_from_right",
};

interface ScreenEntry {
	name: RouteName;
	component: ComponentType;
	options: NativeStackNavigationOptions;
	isOnWhite?: boolean;
}

/** Which of its sets of screens the money stack shows changes with the business's account. */
const MoneyManagementNavigationStack = lazyNavigator(async () =>
	(await import("./MoneyManagementNavigationStack")).makeMoneyManagementNavigationStack(
		createStack,
	),
);

/** The point of sale has steps of its own. */
const paymentsSetUpStack = (place: Place) =>
	lazyNavigator(async () =>
		(await import("./PaymentsSetUpNavigationStack")).makePaymentsSetUpNavigationStack(
			createStack([place]),
		),
	);

/** Stacks with more around them than their screens. */
const special: Navigators = {
	[MONEY_MANAGEMENT_STACK_ROUTE]: MoneyManagementNavigationStack,
	[BRISKO_PAYMENTS_SET_UP_STACK_ROUTE]: paymentsSetUpStack("paymentsSetUp"),
	[POS_PAYMENTS_SET_UP_STACK_ROUTE]: paymentsSetUpStack("posPaymentsSetUp"),
};

/** Routes that show a navigator of their own, made when first opened. */
const nesting: Navigators = Object.fromEntries(
	Object.entries(stackPlaces).map(([name, places]) => {
		let Stack: ComponentType | undefined;
		const NestedStack = () => {
			Stack ??= createStack(places);
			return <Stack />;
		};
		return [name, special[name as RouteName] ?? NestedStack];
	}),
);

/** One layout's own screen under a name that has another one in the others. */
function byLayout(own: FeatureRoute | undefined, Usual: ComponentType): ComponentType {
	if (!own) return Usual;
	return function LayoutScreen() {
		return useContext(LayoutContext).layout === own.layout ? <own.screen /> : <Usual />;
	};
}

const builtRoutes = new Map<RouteName, FeatureRoute[]>();
for (const route of featureRoutes)
	builtRoutes.set(route.name, [...(builtRoutes.get(route.name) ?? []), route]);

/** The screens of one place, in order. */
function screensOf(place: Place, own: Navigators): ScreenEntry[] {
	const navigators = { ...nesting, ...own };
	return routesAt([place]).map((name) => {
		const built = builtRoutes.get(name) ?? [];
		const usual = built.filter(({ layout }) => !layout);
		const route =
			usual.find(({ places }) => places?.includes(place)) ?? usual.find(({ places }) => !places);
		const ofLayout = built.find(({ layout }) => layout);
		const screen = route?.screen ?? navigators[name];
		if (!screen) throw new Error(`No feature lists a screen for ${name}`);
		return {
			name,
			component: byLayout(ofLayout, screen),
			options: {
				...(navigators[name] && { headerShown: false }),
				...(place.endsWith("Modal") && { presentation: "modal", animation: "slide_from_bottom" }),
				...route?.options,
			},
			isOnWhite: route?.isOnWhite,
		};
	});
}

/** A stack that lists the screens of `places`, each loading its own code when it first opens. */
export function createStack(
	places: readonly Place[],
	screenOptions?: NativeStackNavigationOptions,
	own: Navigators = {},
) {
	const Stack = createNativeStackNavigator<ParamListBase>();
	const screens = places.flatMap((place) => screensOf(place, own));
	const isSchedule = places.includes("schedule");
	// The schedule's own screen makes room for the bar by itself.
	const isUnderTabBar = (name: RouteName) => isSchedule && routePlaces[name].includes("common");
	return function FeatureStack({ initialRouteName }: { initialRouteName?: RouteName }) {
		const { absent, beginning } = useContext(LayoutContext);
		useAskForNotices(isSchedule);
		return (
			<Stack.Navigator
				initialRouteName={initialRouteName}
				screenOptions={{ ...sharedScreenOptions, ...screenOptions }}
				screenLayout={ScreenFrame}
			>
				{screens
					.filter(({ name }) => !absent.includes(name))
					.map(({ name, component, options, isOnWhite }) => (
						<Stack.Screen
							key={name}
							navigationKey={beginning}
							name={name}
							component={component}
							options={({ theme }) =>
								isOnWhite
									? { ...options, contentStyle: { backgroundColor: theme.colors.card } }
									: options
							}
							layout={isUnderTabBar(name) ? PaddedScreenFrame : undefined}
							getId={recordParams[name] ? ({ params }) => recordId(name, params) : undefined}
						/>
					))}
			</Stack.Navigator>
		);
	};
}
