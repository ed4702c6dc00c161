import type { FeatureRoute } from "../routes";

const files = require.context("../../features", true, /^\.\/[^/]+\/routes\.tsx$/);

/** Every screen that a feature lists in its `routes.tsx`. */
export const featureRoutes: FeatureRoute[] = files
	.keys()
	.flatMap((file) => (files(file) as { routes: FeatureRoute[] }).routes);
