import { lazy, Suspense } from "react";

const Menu = lazy(() => import("./dev/DevMenu"));

/** Browser builds are only used for development, so they always have this menu. */
export const DevMenu = () => (
	<Suspense>
		<Menu />
	</Suspense>
);
