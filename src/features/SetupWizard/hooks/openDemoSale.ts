import { CommonActions } from "@react-navigation/native";
import { MAIN_TABS_ROUTE, navigationRef, POS_EXPERIMENT_ROUTE } from "@/navigation/routes";

/** Opens a demo sale directly on the tabs, so that Back leads to them and into no wizard. */
export function openDemoSale(): void {
	navigationRef.current?.dispatch((rootState) => {
		const tabs = rootState.routes.find(({ name }) => name === MAIN_TABS_ROUTE);
		return CommonActions.reset({
			...rootState,
			index: 1,
			routes: [
				tabs ?? { name: MAIN_TABS_ROUTE },
				{ name: POS_EXPERIMENT_ROUTE, params: { isDemo: true } },
			],
		});
	});
}
