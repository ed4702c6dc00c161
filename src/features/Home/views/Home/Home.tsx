import { lazy, Suspense } from "react";
import { BackHandler, View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ErrorBoundary } from "@/components/ErrorFallback";
import { SentryProfiler } from "@/components/SentryProfiler";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { buildThemedStyles } from "@/tessaline";
import { ShortcutSetupWrapper } from "../../components/ShortcutSetup";
import { HomeCardContainer } from "../../context";
import { HomeList } from "./HomeList";
import { HomeRefreshCoordinator } from "./HomeRefreshCoordinator";
import type { HomeComponent } from "./homeComponents";
import { useScreenPerformanceTracking } from "./useScreenPerformanceTracking";

const TopBanner = lazy(async () => ({
	default: (await import("../../components/TopBanner")).TopBanner,
}));
const HomeOverlays = lazy(async () => ({
	default: (await import("./HomeOverlays")).HomeOverlays,
}));

/** Home's cards, with its banner and overlays. */
export function Home({ homeComponents }: { homeComponents: HomeComponent[] }) {
	const styles = useStyles();
	useHardwareBackButton(BackHandler.exitApp);
	useScreenPerformanceTracking();
	return (
		<SentryProfiler name="Home">
			<HomeCardContainer name="TopBanner" fallback={null}>
				<TopBanner updateError={false} />
			</HomeCardContainer>
			<HomeRefreshCoordinator />
			<View style={styles.home} testID="HomeView">
				<HomeList homeComponents={homeComponents} />
			</View>
			<ErrorBoundary onRetry={() => undefined} fallback={null}>
				<AfterFirstFrame>
					{() => (
						<Suspense fallback={null}>
							<HomeOverlays />
						</Suspense>
					)}
				</AfterFirstFrame>
				<ShortcutSetupWrapper />
			</ErrorBoundary>
		</SentryProfiler>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	home: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
