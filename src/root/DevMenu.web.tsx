import { lazy, Suspense } from "react";

const Menu = lazy(() => import("./dev/DevMenu"));

/** A browser build is always somebody's workshop, so the menu is there in the built one too. */
export const DevMenu = () => (
	<Suspense>
		<Menu />
	</Suspense>
);
