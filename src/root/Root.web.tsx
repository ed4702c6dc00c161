import { lazy, Suspense } from "react";
import { AppProvider } from "./AppProvider";
import { CrashReporter } from "./crash/CrashReporter";

const Gallery = lazy(() => import("./dev/Gallery"));

/** The browser build shows the design system's gallery at /gallery. */
export const Root = () => (
	<CrashReporter>
		{location.pathname.startsWith("/gallery") ? (
			<Suspense>
				<Gallery />
			</Suspense>
		) : (
			<AppProvider isHeadless={false} />
		)}
	</CrashReporter>
);
