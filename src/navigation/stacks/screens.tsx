import type {
	NavigationAction,
	ParamListBase,
	Router,
	StackNavigationState,
} from "@react-navigation/native";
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
	screenIdentity,
} from "../routes";
import { featureRoutes } from "./featureRoutes";
import { PaddedScreenFrame, ScreenFrame } from "./ScreenFrame";
import { useAskForNotificationPermission } from "./useAskForNotificationPermission";

type Navigators = Partial<Record<RouteName, ComponentType>>;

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
const MoneyManagementNavigationStack = lazyNavigator(async () =>
	(await import("./MoneyManagementNavigationStack")).makeMoneyManagementNavigationStack(
		createStack,
	),
);

/** The point of sale has its own steps. */
const paymentsSetUpStack = (group: ScreenGroup) =>
	lazyNavigator(async () =>
		(await import("./PaymentsSetUpNavigationStack")).makePaymentsSetUpNavigationStack(
			createStack([group]),
		),
	);

/** Stacks that need a provider or a loading state around them. */
const special: Navigators = {
	[MONEY_MANAGEMENT_STACK_ROUTE]: MoneyManagementNavigationStack,
	[BRISKO_PAYMENTS_SET_UP_STACK_ROUTE]: paymentsSetUpStack("paymentsSetUp"),
	[POS_PAYMENTS_SET_UP_STACK_ROUTE]: paymentsSetUpStack("posPaymentsSetUp"),
};

/** Routes that contain a navigator, which is created when first opened. */
const nesting: Navigators = Object.fromEntries(
	Object.entries(groupsOfStack).map(([name, groups]) => {
		let Stack: ComponentType | undefined;
		const NestedStack = () => {
			Stack ??= createStack(groups);
			return <Stack />;
		};
		return [name, special[name as RouteName] ?? NestedStack];
	}),
);

/** Uses a layout's own screen for a route that has another screen in the other layouts. */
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
function screensOf(group: ScreenGroup, own: Navigators): ScreenEntry[] {
	const navigators = { ...nesting, ...own };
	return routesInGroups([group]).map((name) => {
		const built = builtRoutes.get(name) ?? [];
		const usual = built.filter(({ layout }) => !layout);
		const route =
			usual.find(({ groups }) => groups?.includes(group)) ?? usual.find(({ groups }) => !groups);
		const ofLayout = built.find(({ layout }) => layout);
		const screen = route?.screen ?? navigators[name];
		if (!screen) throw new Error(`No feature lists a screen for ${name}`);
		return {
			name,
			component: byLayout(ofLayout, screen),
			options: {
				...(navigators[name] && { headerShown: false }),
				...(group.endsWith("Modal") && { presentation: "modal", animation: "slide_from_bottom" }),
				...route?.options,
			},
			isOnWhite: route?.isOnWhite,
		};
	});
}

/**
 * A record opens above what is there, so that Back leads through all screens one by one. Only the one in front isn't
 * opened again, and keeps the parameters that aren't given. By itself, the library would go back to the last screen of
 * that type.
 */
export const openRecordsAbove = <Action extends NavigationAction>(
	original: Router<StackNavigationState<ParamListBase>, Action>,
): Partial<typeof original> => ({
	getStateForAction(state, action, options) {
		const { name = "", params } = (action.payload ?? {}) as { name?: string; params?: object };
		const front = state.routes[state.index];
		const shown = action.type === "NAVIGATE" ? screenIdentity(name, params) : undefined;
		if (shown === undefined) return original.getStateForAction(state, action, options);
		const isOpen = front?.name === name && screenIdentity(name, front.params) === shown;
		const change = isOpen ? { payload: { ...action.payload, merge: true } } : { type: "PUSH" };
		return original.getStateForAction(state, { ...action, ...change }, options);
	},
});

/** Creates a stack with the screens of `places`. Each screen's code loads when it first opens. */
export function createStack(
	groups: readonly ScreenGroup[],
	screenOptions?: NativeStackNavigationOptions,
	own: Navigators = {},
) {
	const Stack = createNativeStackNavigator<ParamListBase>();
	const screens = groups.flatMap((group) => screensOf(group, own));
	const isSchedule = groups.includes("schedule");
	// The schedule's own screen adds the padding for the tab bar itself.
	const isUnderTabBar = (name: RouteName) =>
		isSchedule &&
		groupsOfRoute[name].includes("common") &&
		!ROUTES_WITHOUT_BOTTOM_TABS.includes(name);
	return function FeatureStack({ initialRouteName }: { initialRouteName?: RouteName }) {
		const { unavailableRoutes, restartKey } = useContext(LayoutContext);
		useAskForNotificationPermission(isSchedule);
		return (
			<Stack.Navigator
				initialRouteName={initialRouteName}
				UNSTABLE_router={openRecordsAbove}
				screenOptions={{ ...sharedScreenOptions, ...screenOptions }}
				screenLayout={ScreenFrame}
			>
				{screens
					.filter(({ name }) => !unavailableRoutes.includes(name))
					.map(({ name, component, options, isOnWhite }) => (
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
