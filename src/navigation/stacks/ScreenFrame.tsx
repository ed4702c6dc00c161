import { type ReactElement, Suspense, useEffect, useState } from "react";
import { ViewWithBottomPadding } from "@/components/BottomTabs";
import { ScreenErrorBoundary } from "@/components/ErrorFallback";
import { Loading } from "@/components/LoadAndError";
import { ScreenLoadingContext } from "../routes";

const PATIENCE = 200;

/** Code that comes at once leaves no time to see a spinner. */
function LateLoading() {
	const [isLate, setIsLate] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsLate(true), PATIENCE);
		return () => clearTimeout(timer);
	}, []);
	return isLate ? <Loading /> : null;
}

const loading = <LateLoading />;

/** Around each screen of each navigator: what one of them lacks or breaks stays its own. */
export const ScreenFrame = ({ children }: { children: ReactElement }) => (
	<ScreenErrorBoundary>
		<ScreenLoadingContext value={loading}>
			<Suspense fallback={loading}>{children}</Suspense>
		</ScreenLoadingContext>
	</ScreenErrorBoundary>
);

export const PaddedScreenFrame = ({ children }: { children: ReactElement }) => (
	<ViewWithBottomPadding>
		<ScreenFrame>{children}</ScreenFrame>
	</ViewWithBottomPadding>
);
