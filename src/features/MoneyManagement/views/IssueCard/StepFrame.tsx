import type { PropsWithChildren } from "react";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";

interface StepFrameProps {
	hasEdits: boolean;
	/** Prevents leaving, since the user would never learn whether the card was issued. */
	isBusy: boolean;
}

/** Around each step, but not the result: asks before typed values are discarded. */
export function StepFrame({ hasEdits, isBusy, children }: PropsWithChildren<StepFrameProps>) {
	useConfirmBeforeBack({ alwaysPreventBack: isBusy, shouldShowAlert: hasEdits });
	return children;
}
