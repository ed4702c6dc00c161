import { lazy, type PropsWithChildren, Suspense } from "react";
import { ErrorBoundary } from "@/components/ErrorFallback";
import { useLazyStartup } from "@/providers/AppState";

const LocationTracking = lazy(async () => ({
	default: (await import("./LocationTracking")).LocationTracking,
}));

/** Watches the day's visits for the signed-in person, once he sees his first screen. */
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
