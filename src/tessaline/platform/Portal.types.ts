import type { PropsWithChildren } from "react";

export type PortalProps = PropsWithChildren<{
	/** Lies above all sheets, and stays usable while one is open. */
	onTop?: boolean;
}>;
