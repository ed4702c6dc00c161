import type { PropsWithChildren } from "react";

export type PortalProps = PropsWithChildren<{
	/** Shown above all sheets, and usable while one is open. */
	onTop?: boolean;
}>;
