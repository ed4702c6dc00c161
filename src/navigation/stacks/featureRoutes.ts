import type { FeatureRoute } from "../routes";

const files = require.context("../../features", true, /^\.\/[^/]+\/routes\.tsx$/);

/** All screens that features list in their `routes.tsx`. */
export const featureRoutes: FeatureRoute[] = files
	.keys()
	.flatMap((file) => (files(file) as { routes: FeatureRoute[] }).routes);
