import { useCallback, useState } from "react";
import { useUserContext } from "@/providers/User";
import { DISMISSED_MARKETING_PREFIX, storage, storeOptional } from "@/utils/storage";

/** Stored per user. */
export function useProductMarketingLocalStorage() {
	const key = `${DISMISSED_MARKETING_PREFIX}${useUserContext().user.uuid}`;
	return {
		dismissedProductMarketingId: useCallback(() => storage.readString(key), [key]),
		setDismissedProductMarketingId: useCallback((id: string) => storeOptional(key, id), [key]),
	};
}

/** Once dismissed, the cards stay hidden until the set changes. */
export function useDismissedState(cardSet: string): [isDismissed: boolean, dismiss: () => void] {
	const { dismissedProductMarketingId, setDismissedProductMarketingId } =
		useProductMarketingLocalStorage();
	const [isDismissed, setIsDismissed] = useState(() => dismissedProductMarketingId() === cardSet);
	const dismiss = useCallback(() => {
		setDismissedProductMarketingId(cardSet);
		setIsDismissed(true);
	}, [cardSet, setDismissedProductMarketingId]);
	return [isDismissed, dismiss];
}
