import { type FeatureKey, useAccountContext } from "@/providers/Account";

/** Whether the business has a feature, by its key, e.g. "lead_attribution". False until the service has answered. */
export function useFeature({ feature }: { feature: FeatureKey }) {
	const { enabled, error } = useAccountContext().featuresByKey;
	const isEnabled = enabled[feature];
	return { enabled: isEnabled ?? false, loading: isEnabled === undefined && !error, error };
}
