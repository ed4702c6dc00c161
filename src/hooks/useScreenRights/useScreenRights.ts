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

function wayTo({ name, params }: Target): RouteName[] {
	const inner = params as { screen?: RouteName; params?: object } | undefined;
	return [name, ...(inner?.screen ? wayTo({ name: inner.screen, params: inner.params }) : [])];
}

/** Which screens this user may open, in the menus and by links. */
export function useScreenRights() {
	const { can } = useAuthorize();
	const hasReceptionist = useFlags().flagEnabled(FLAGS.AirOnMobile);
	return useMemo(() => {
		const isPointOfSale = can("viewMobilePOSPilot") && !can("viewFlattenedNav");
		const isMissing = (name: RouteName) =>
			name === RECEPTIONIST_DASHBOARD_ROUTE
				? !hasReceptionist
				: isPointOfSale && notAtPointOfSale.includes(name);
		const isOpen = (name: RouteName) => mayOpen(name, can) && !isMissing(name);
		return {
			mayOpen: isOpen,
			/** Also checks the navigators on the way: a link may name a tab and the screen within it. */
			mayFollow: (target: Target) => wayTo(target).every(isOpen),
		};
	}, [can, hasReceptionist]);
}
