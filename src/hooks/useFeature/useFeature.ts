import { type FeatureKey, useAccountContext } from "@/providers/Account";

/** Whether the business has a feature, by its key: "lead_attribution". No until the service says yes. */
export function useFeature({ feature }: { feature: FeatureKey }) {
	const { enabled, error } = useAccountContext().featuresByKey;
	const known = enabled[feature];
	return { enabled: known ?? false, loading: known === undefined && !error, error };
}
