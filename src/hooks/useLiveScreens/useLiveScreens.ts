import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { navigationRef, open, type ParamsOf, type RouteName } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";

interface Target {
	name: RouteName;
	params: object;
}

/** A screen, and what it is opened with. */
export const to = <Name extends RouteName>(
	name: Name,
	params: ParamsOf<Name> & object,
): Target => ({
	name,
	params,
});

type State = NavigationState | PartialState<NavigationState> | undefined;

const holds = (state: State, key: string): boolean =>
	Boolean(state?.routes.some((route) => route.key === key || holds(route.state, key)));

/** Functions are new whenever a screen is drawn, and say nothing of its record. */
const dataOf = ({ params }: Target) => JSON.stringify(params);

/**
 * Opens screens with a copy of what this one shows, as the forms for the parts of a record are, and hands them
 * the newer one as soon as this screen has it. The functions stay the same.
 */
export function useLiveScreens<
	// biome-ignore lint/suspicious/noExplicitAny: each takes what it needs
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
