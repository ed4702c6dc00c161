import { type FeatureKey, useAccountContext } from "@/providers/Account";

/** Whether the business has a feature, by its key, e.g. "lead_attribution". False until the service has answered. */
export function useFeature({ feature }: { feature: FeatureKey }) {
	const { enabled, error } = useAccountContext().featuresByKey;
	const known = enabled[feature];
	return { enabled: known ?? false, loading: known === undefined && !error, error };
}
