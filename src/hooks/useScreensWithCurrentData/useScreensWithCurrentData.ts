import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import { type RefObject, useEffect, useRef, useState } from "react";
import { navigationRef, open, type ParamsOf, type RouteName } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";

interface ScreenTarget {
	name: RouteName;
	params: object;
}

/** A screen to open, with its parameters. */
export const screenTarget = <Name extends RouteName>(
	name: Name,
	params: ParamsOf<Name> & object,
): ScreenTarget => ({ name, params });

type State = NavigationState | PartialState<NavigationState> | undefined;

const hasScreen = (state: State, key: string): boolean =>
	Boolean(state?.routes.some((route) => route.key === key || hasScreen(route.state, key)));

/** Compares parameters without their functions, which are new at every render. */
const dataKeyOf = ({ params }: ScreenTarget) => JSON.stringify(params);

interface OpenScreen {
	key: string;
	dataKey: string;
	/** The screen's target with the newest data. */
	createTarget: () => ScreenTarget | undefined;
}

// biome-ignore lint/suspicious/noExplicitAny: the functions have different parameters
type TargetFunctions = Record<string, (...args: any[]) => ScreenTarget>;
type OpenFunctions<Targets extends TargetFunctions> = {
	[Name in keyof Targets]: (...args: Parameters<Targets[Name]>) => void;
};

/** Updates the open screen's parameters after each render of this screen in which their data has changed. */
function useParamsUpdate(openScreen: RefObject<OpenScreen | undefined>): void {
	useEffect(() => {
		if (!openScreen.current) return;
		const { key, dataKey, createTarget } = openScreen.current;
		if (!hasScreen(navigationRef.current?.getRootState(), key)) {
			openScreen.current = undefined;
			return;
		}
		const target = createTarget();
		if (!target || dataKeyOf(target) === dataKey) return;
		openScreen.current.dataKey = dataKeyOf(target);
		navigationRef.current?.dispatch({ ...CommonActions.setParams(target.params), source: key });
	});
}

/**
 * Opens screens with a copy of this screen's data, e.g. forms for parts of a record, and updates their parameters when
 * the data changes. Each function of `targets` returns the screen to open. The returned functions of the same names open
 * them, and are stable.
 */
export function useScreensWithCurrentData<Targets extends TargetFunctions>(
	targets: Targets,
): OpenFunctions<Targets> {
	const targetsRef = useLatest(targets);
	/** Only the one that was opened last is updated. */
	const openScreen = useRef<OpenScreen>(undefined);
	useParamsUpdate(openScreen);

	const [openFunctions] = useState(() => {
		const openTarget = (name: string, args: unknown[]) => {
			const createTarget = () => targetsRef.current[name]?.(...args);
			const target = createTarget();
			if (!target) return;
			open(target.name, target.params as never);
			const route = navigationRef.current?.getCurrentRoute();
			if (route?.name === target.name)
				openScreen.current = { key: route.key, dataKey: dataKeyOf(target), createTarget };
		};
		const functions = Object.keys(targets).map((name) => [
			name,
			(...args: unknown[]) => openTarget(name, args),
		]);
		return Object.fromEntries(functions) as OpenFunctions<Targets>;
	});
	return openFunctions;
}
