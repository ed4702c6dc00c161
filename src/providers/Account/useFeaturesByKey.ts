import { useCallback, useRef, useState } from "react";
import { useLazyQueryPromise } from "@/graphql/clients";
import { useRetriedQuery } from "@/graphql/recovery";
import { getRefreshToken } from "@/modules/Authentication/tokens";
import { ACCOUNT_FEATURES_STORAGE_KEY, readCopy, storage, storeCopy } from "@/utils/storage";
import { FEATURES_BY_KEY_QUERY } from "./query";
import type { FeaturesByKeyQuery } from "./query.generated";

export type FeatureKey = keyof FeaturesByKeyQuery;

export interface FeaturesByKey {
	/** Whether the business has each feature. Undefined until the service has responded. */
	enabled: Partial<Record<FeatureKey, boolean>>;
	error?: unknown;
}

const readStoredFeatures = (): FeaturesByKey => ({
	enabled: readCopy(ACCOUNT_FEATURES_STORAGE_KEY) ?? {},
});

/** Fetches the features that are read by key, and stores them on the phone. */
export function useFeaturesByKey() {
	const [featuresByKey, setFeaturesByKey] = useState(readStoredFeatures);
	const queryFeatures = useLazyQueryPromise(() => FEATURES_BY_KEY_QUERY);
	/** Counts logouts, so that a late response isn't applied to the next account. */
	const logoutCount = useRef(0);

	const fetchFeaturesByKey = useRetriedQuery(async () => {
		const logoutCountBefore = logoutCount.current;
		// Also called during a sign-in, when there is no session yet.
		if (!(await getRefreshToken())) return;
		try {
			const { data } = await queryFeatures(undefined, { fetchPolicy: "network-only" });
			if (!data || logoutCountBefore !== logoutCount.current) return;
			const enabled = Object.fromEntries(
				Object.entries(data).map(([key, feature]) => [key, feature?.enabled ?? false]),
			);
			storeCopy(ACCOUNT_FEATURES_STORAGE_KEY, enabled);
			setFeaturesByKey({ enabled });
		} catch (error) {
			if (logoutCountBefore !== logoutCount.current) return;
			setFeaturesByKey(({ enabled }) => ({ enabled, error }));
			throw error;
		}
	});

	const clearFeaturesByKey = useCallback(() => {
		logoutCount.current++;
		setFeaturesByKey({ enabled: {} });
		storage.remove(ACCOUNT_FEATURES_STORAGE_KEY);
	}, []);

	return { featuresByKey, fetchFeaturesByKey, clearFeaturesByKey };
}
