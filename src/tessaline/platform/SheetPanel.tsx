import { lazy, Suspense } from "react";
import type { SheetPanelProps } from "./Sheet.types";

const GesturePanel = lazy(() => import("./GesturePanel"));

/** The panel of a sheet. The libraries for it load when the first sheet opens. */
export const SheetPanel = (props: SheetPanelProps) => (
	<Suspense>
		<GesturePanel {...props} />
	</Suspense>
);
