import type { PropsWithChildren } from "react";
import { useHidingView } from "./hidingView";

/** A support agent who views the screen sees a black box instead of the children. */
export function Masked({ children }: PropsWithChildren) {
	const HidingView = useHidingView();
	return HidingView ? <HidingView>{children}</HidingView> : children;
}
