import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { navigationRef, open, type ParamsOf, type RouteName } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";

interface Target {
	name: RouteName;
	params: object;
}

/** A route with its parameters. */
export const screenTarget = <Name extends RouteName>(
	name: Name,
	params: ParamsOf<Name> & object,
): Target => ({
	name,
	params,
});

type State = NavigationState | PartialState<NavigationState> | undefined;

const holds = (state: State, key: string): boolean =>
	Boolean(state?.routes.some((route) => route.key === key || holds(route.state, key)));

/** Compares parameters without their functions, which are new at every render. */
const dataOf = ({ params }: Target) => JSON.stringify(params);

/**
 * Opens screens with a copy of this screen's data, e.g. forms for parts of a record, and updates their parameters when
 * the data changes. The returned functions are stable.
 */
export function useLiveScreens<
	// biome-ignore lint/suspicious/noExplicitAny: the functions have different parameters
	Targets extends Record<string, (...args: any[]) => Target>,
>(targets: Targets) {
	const latest = useLatest(targets);
	const opened = useRef<{ key: string; data: string; make: () => Target | undefined }>(undefined);
	useEffect(() => {
		if (!opened.current) return;
		const { key, data, make } = opened.current;
		if (!holds(navigationRef.current?.getRootState(), key)) {
			opened.current = undefined;
			return;
		}
		const target = make();
		if (!target || dataOf(target) === data) return;
		opened.current.data = dataOf(target);
		navigationRef.current?.dispatch({ ...CommonActions.setParams(target.params), source: key });
	});
	const [screens] = useState(
		() =>
			Object.fromEntries(
				Object.keys(targets).map((name) => [
					name,
					(...args: unknown[]) => {
						const make = () => latest.current[name]?.(...args);
						const target = make();
						if (!target) return;
						open(target.name, target.params as never);
						const route = navigationRef.current?.getCurrentRoute();
						if (route?.name === target.name)
							opened.current = { key: route.key, data: dataOf(target), make };
					},
				]),
			) as unknown as { [Name in keyof Targets]: (...args: Parameters<Targets[Name]>) => void },
	);
	return screens;
}
