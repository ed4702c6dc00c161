import { type ComponentProps, type ReactElement, Suspense, useEffect, useState } from "react";
import { ViewWithBottomPadding } from "@/components/BottomTabs";
import { ScreenErrorBoundary } from "@/components/ErrorFallback";
import { Loading } from "@/components/LoadAndError";
import { ScrolledScreen, SheetScreen } from "@/components/NavigationHeader";
import { ScreenLoadingContext } from "../routes";
import { ScreenFocus } from "./ScreenFocus";

const PATIENCE = 200;

/** Delays the spinner, so that quickly loaded code doesn't make it flash. */
function LateLoading() {
	const [isLate, setIsLate] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsLate(true), PATIENCE);
		return () => clearTimeout(timer);
	}, []);
	return isLate ? <Loading /> : null;
}

const loading = <LateLoading />;

interface ScreenFrameProps {
	children: ReactElement;
	route: { key: string };
	navigation: ComponentProps<typeof SheetScreen>["stack"];
}

/** Wraps each screen of each navigator, so that its loading state and errors stay within it. */
export const ScreenFrame = ({ children, route, navigation }: ScreenFrameProps) => (
	<ScreenErrorBoundary>
		<ScreenLoadingContext value={loading}>
			<ScrolledScreen screen={route.key}>
				<SheetScreen stack={navigation} screen={route.key}>
					<Suspense fallback={loading}>{children}</Suspense>
					<ScreenFocus screen={route.key} />
				</SheetScreen>
			</ScrolledScreen>
		</ScreenLoadingContext>
	</ScreenErrorBoundary>
);

export const PaddedScreenFrame = (props: ScreenFrameProps) => (
	<ViewWithBottomPadding>
		<ScreenFrame {...props} />
	</ViewWithBottomPadding>
);
