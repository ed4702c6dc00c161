import { lazy, type PropsWithChildren, Suspense } from "react";
import { ErrorBoundary } from "@/components/ErrorFallback";
import { useLazyStartup } from "@/providers/AppState";

const LocationTracking = lazy(async () => ({
	default: (await import("./LocationTracking")).LocationTracking,
}));

/** Starts location tracking for the signed-in user once the first screen is visible. */
export function GeolocationProvider({ children }: PropsWithChildren) {
	const { isMainTabsMounted } = useLazyStartup();
	return (
		<>
			{children}
			<ErrorBoundary onRetry={() => undefined} fallback={null}>
				{isMainTabsMounted ? (
					<Suspense fallback={null}>
						<LocationTracking />
					</Suspense>
				) : null}
			</ErrorBoundary>
		</>
	);
}
