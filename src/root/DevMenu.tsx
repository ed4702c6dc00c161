import { lazy, Suspense } from "react";

const Menu = lazy(() => import("./dev/DevMenu"));

/** On phones, only development builds have this menu. */
export const DevMenu = () =>
	__DEV__ ? (
		<Suspense>
			<Menu />
		</Suspense>
	) : null;
