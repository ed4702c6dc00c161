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
	groupsOfRoute,
	groupsOfStack,
	lazyNavigator,
	MONEY_MANAGEMENT_STACK_ROUTE,
	POS_PAYMENTS_SET_UP_STACK_ROUTE,
	ROUTES_WITHOUT_BOTTOM_TABS,
	type RouteName,
	routesInGroups,
	type ScreenGroup,
} from "../routes";
import { featureRoutes } from "./featureRoutes";
import { openRecordsAbove } from "./openRecordsAbove";
import { PaddedScreenFrame, ScreenFrame } from "./ScreenFrame";
import { useAskForNotificationPermission } from "./useAskForNotificationPermission";

/** Components that need no header of this stack, by their route: mostly navigators, whose screens have their own. */
type ComponentsWithoutHeader = Partial<Record<RouteName, ComponentType>>;

/** The default options of every stack: new screens slide in from the right. */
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

/** Shows a different set of screens depending on the state of the business's account. */
const MoneyManagementNavigationStack = lazyNavigator(async () => {
	const { makeMoneyManagementNavigationStack } = await import("./MoneyManagementNavigationStack");
	return makeMoneyManagementNavigationStack(createStack);
});

const createPaymentsSetUpStack = (group: ScreenGroup) =>
	lazyNavigator(async () => {
		const { makePaymentsSetUpNavigationStack } = await import("./PaymentsSetUpNavigationStack");
		return makePaymentsSetUpNavigationStack(createStack([group]));
	});

/** Stacks that need a provider or a loading state around them. */
const wrappedStacks: ComponentsWithoutHeader = {
	[MONEY_MANAGEMENT_STACK_ROUTE]: MoneyManagementNavigationStack,
	[BRISKO_PAYMENTS_SET_UP_STACK_ROUTE]: createPaymentsSetUpStack("paymentsSetUp"),
	// The point of sale has its own steps.
	[POS_PAYMENTS_SET_UP_STACK_ROUTE]: createPaymentsSetUpStack("posPaymentsSetUp"),
};

/** Creates the stack when it first opens. */
function createStackWhenOpened(groups: readonly ScreenGroup[]): ComponentType {
	let Stack: ComponentType | undefined;
	return function NestedStack() {
		Stack ??= createStack(groups);
		return <Stack />;
	};
}

const nestedStacks: ComponentsWithoutHeader = {};
for (const [name, groups] of Object.entries(groupsOfStack))
	nestedStacks[name as RouteName] = createStackWhenOpened(groups);

const featureRoutesByName = new Map<RouteName, FeatureRoute[]>();
for (const route of featureRoutes)
	featureRoutesByName.set(route.name, [...(featureRoutesByName.get(route.name) ?? []), route]);

/** Shows a layout's own screen for a route that has another screen in the other layouts. */
function createLayoutScreen(
	layoutRoute: FeatureRoute,
	DefaultScreen: ComponentType,
): ComponentType {
	return function LayoutScreen() {
		const { layout } = useContext(LayoutContext);
		return layout === layoutRoute.layout ? <layoutRoute.screen /> : <DefaultScreen />;
	};
}

/**
 * Finds what a group shows for a route. Several features may list the same route: one for certain groups, and one for
 * all others.
 */
function findRouteOfGroup(name: RouteName, group: ScreenGroup): FeatureRoute | undefined {
	const routesOfAllLayouts = (featureRoutesByName.get(name) ?? []).filter(({ layout }) => !layout);
	return (
		routesOfAllLayouts.find(({ groups }) => groups?.includes(group)) ??
		routesOfAllLayouts.find(({ groups }) => !groups)
	);
}

/** The screens of one group, in order. */
function screensOfGroup(group: ScreenGroup, ownScreens: ComponentsWithoutHeader): ScreenEntry[] {
	const componentsWithoutHeader = { ...nestedStacks, ...wrappedStacks, ...ownScreens };
	return routesInGroups([group]).map((name) => {
		const route = findRouteOfGroup(name, group);
		const layoutRoute = featureRoutesByName.get(name)?.find(({ layout }) => layout);
		const componentWithoutHeader = componentsWithoutHeader[name];
		const screen = route?.screen ?? componentWithoutHeader;
		if (!screen) throw new Error(`No feature lists a screen for ${name}`);
		return {
			name,
			component: layoutRoute ? createLayoutScreen(layoutRoute, screen) : screen,
			options: {
				...(componentWithoutHeader && { headerShown: false }),
				...(group.endsWith("Modal") && { presentation: "modal", animation: "slide_from_bottom" }),
				...route?.options,
			},
			isOnWhite: route?.isOnWhite,
		};
	});
}

/**
 * Creates a stack with the screens of `groups`. Each screen's code loads when it first opens. `ownScreens` are those that
 * no feature lists.
 */
export function createStack(
	groups: readonly ScreenGroup[],
	ownScreens: ComponentsWithoutHeader = {},
) {
	const Stack = createNativeStackNavigator<ParamListBase>();
	const screens = groups.flatMap((group) => screensOfGroup(group, ownScreens));
	const isSchedule = groups.includes("schedule");
	// The schedule's own screen adds the padding for the tab bar itself.
	const isUnderTabBar = (name: RouteName) =>
		isSchedule &&
		groupsOfRoute[name].includes("common") &&
		!ROUTES_WITHOUT_BOTTOM_TABS.includes(name);
	return function FeatureStack({ initialRouteName }: { initialRouteName?: RouteName }) {
		const { unavailableRoutes, restartKey } = useContext(LayoutContext);
		useAskForNotificationPermission(isSchedule);
		const availableScreens = screens.filter(({ name }) => !unavailableRoutes.includes(name));
		return (
			<Stack.Navigator
				initialRouteName={initialRouteName}
				UNSTABLE_router={openRecordsAbove}
				screenOptions={sharedScreenOptions}
				screenLayout={ScreenFrame}
			>
				{availableScreens.map(({ name, component, options, isOnWhite }) => (
					<Stack.Screen
						key={name}
						navigationKey={restartKey}
						name={name}
						component={component}
						options={({ theme }) =>
							isOnWhite
								? { ...options, contentStyle: { backgroundColor: theme.colors.card } }
								: options
						}
						layout={isUnderTabBar(name) ? PaddedScreenFrame : undefined}
					/>
				))}
			</Stack.Navigator>
		);
	};
}
