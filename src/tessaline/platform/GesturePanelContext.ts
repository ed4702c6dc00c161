import { createContext, type ReactNode } from "react";

/**
 * The sheet receives its parts as components. They read changing values from this context, so that the components
 * themselves are stable.
 */
export const GesturePanelContext = createContext<{
	header?: ReactNode;
	canRefuseDismissal: boolean;
	acceptsPresses: boolean;
	onDismissRequest: () => void;
	onDragStart: () => void;
}>({
	canRefuseDismissal: false,
	acceptsPresses: false,
	onDismissRequest: () => undefined,
	onDragStart: () => undefined,
});
