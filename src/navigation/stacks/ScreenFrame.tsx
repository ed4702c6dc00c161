import { type ComponentProps, type ReactElement, Suspense, useEffect, useState } from "react";
import { ViewWithBottomPadding } from "@/components/BottomTabs";
import { ScreenErrorBoundary } from "@/components/ErrorFallback";
import { Loading } from "@/components/LoadAndError";
import { ScrolledScreen, SheetScreen } from "@/components/NavigationHeader";
import { ScreenLoadingContext } from "../routes";
import { ScreenFocus } from "./ScreenFocus";

/** Quickly loaded code would make the spinner flash. */
const SPINNER_DELAY_MS = 200;

function DelayedLoading() {
	const [isVisible, setIsVisible] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsVisible(true), SPINNER_DELAY_MS);
		return () => clearTimeout(timer);
	}, []);
	return isVisible ? <Loading /> : null;
}

const loadingView = <DelayedLoading />;

interface ScreenFrameProps {
	children: ReactElement;
	route: { key: string };
	navigation: ComponentProps<typeof SheetScreen>["stack"];
}

/** Wraps each screen of each navigator, so that its loading state and errors stay within it. */
export const ScreenFrame = ({ children, route, navigation }: ScreenFrameProps) => (
	<ScreenErrorBoundary>
		<ScreenLoadingContext value={loadingView}>
			<ScrolledScreen routeKey={route.key}>
				<SheetScreen stack={navigation} routeKey={route.key}>
					<Suspense fallback={loadingView}>{children}</Suspense>
					<ScreenFocus routeKey={route.key} />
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
