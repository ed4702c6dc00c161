import { useMemo } from "react";
import {
	EXPENSE_CREATE_ROUTE,
	INVOICE_CREATE_ROUTE,
	JOB_CREATE_ROUTE,
	QUOTE_CREATE_ROUTE,
	RECEPTIONIST_DASHBOARD_ROUTE,
	REQUEST_CREATE_ROUTE,
	type RouteName,
	TASK_CREATE_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { mayOpen } from "./screenRights";

/** Screens that plan work, which the point of sale doesn't have. */
const notAtPointOfSale: RouteName[] = [
	REQUEST_CREATE_ROUTE,
	QUOTE_CREATE_ROUTE,
	JOB_CREATE_ROUTE,
	INVOICE_CREATE_ROUTE,
	TASK_CREATE_ROUTE,
	EXPENSE_CREATE_ROUTE,
];

interface Target {
	name: RouteName;
	/** A navigator's parameters may name the screen inside it. */
	params?: object;
}

/** The screen's name, preceded by those of the navigators around it. */
function routesOf({ name, params }: Target): RouteName[] {
	const nested = (params ?? {}) as { screen?: RouteName; params?: object };
	if (!nested.screen) return [name];
	return [name, ...routesOf({ name: nested.screen, params: nested.params })];
}

/** Which screens this user may open, in the menus and by links. */
export function useScreenRights() {
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const hasReceptionist = flagEnabled(FLAGS.AirOnMobile);
	return useMemo(() => {
		const isPointOfSale = can("viewMobilePOSPilot") && !can("viewFlattenedNav");
		const hasScreen = (name: RouteName) => {
			if (name === RECEPTIONIST_DASHBOARD_ROUTE) return hasReceptionist;
			return !isPointOfSale || !notAtPointOfSale.includes(name);
		};
		const mayOpenScreen = (name: RouteName) => mayOpen(name, can) && hasScreen(name);
		return {
			mayOpen: mayOpenScreen,
			/** Also checks the navigators around the screen: a link may name a tab and the screen within it. */
			mayFollow: (target: Target) => routesOf(target).every(mayOpenScreen),
		};
	}, [can, hasReceptionist]);
}
