import type { PropsWithChildren } from "react";
import { useHidingView } from "./hidingView";

/** An agent sees a black box in its place. */
export function Masked({ children }: PropsWithChildren) {
	const Hidden = useHidingView();
	return Hidden ? <Hidden>{children}</Hidden> : children;
}
