import { type ReactElement, Suspense } from "react";
import { ViewWithBottomPadding } from "@/components/BottomTabs";
import { ScreenErrorBoundary } from "@/components/ErrorFallback";
import { Loading } from "@/components/LoadAndError";

/** Around each screen of each navigator: what one of them lacks or breaks stays its own. */
export const ScreenFrame = ({ children }: { children: ReactElement }) => (
	<ScreenErrorBoundary>
		<Suspense fallback={<Loading />}>{children}</Suspense>
	</ScreenErrorBoundary>
);

export const PaddedScreenFrame = ({ children }: { children: ReactElement }) => (
	<ViewWithBottomPadding>
		<ScreenFrame>{children}</ScreenFrame>
	</ViewWithBottomPadding>
);
