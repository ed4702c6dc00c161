import { useMemo } from "react";
import { RECEPTIONIST_DASHBOARD_ROUTE, type RouteName } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { mayOpen } from "./screenRights";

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
		const isOpen = (name: RouteName) =>
			mayOpen(name, can) && (name !== RECEPTIONIST_DASHBOARD_ROUTE || hasReceptionist);
		return {
			mayOpen: isOpen,
			/** Also of what lies between: a link may name a tab and the screen in it. */
			mayFollow: (target: Target) => wayTo(target).every(isOpen),
		};
	}, [can, hasReceptionist]);
}
