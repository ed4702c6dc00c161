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

/** It sells, and plans no work. */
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
	/** Those of a navigator may name the screen inside it. */
	params?: object;
}

function wayTo({ name, params }: Target): RouteName[] {
	const inner = params as { screen?: RouteName; params?: object } | undefined;
	return [name, ...(inner?.screen ? wayTo({ name: inner.screen, params: inner.params }) : [])];
}

/** Whether this person's menus lead to a screen. */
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
			/** Also of what lies between: a link may name a tab and the screen in it. */
			mayFollow: (target: Target) => wayTo(target).every(isOpen),
		};
	}, [can, hasReceptionist]);
}
