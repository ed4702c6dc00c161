import type { FeatureRoute } from "@/navigation/routes";

export const routes: FeatureRoute[] = [];
