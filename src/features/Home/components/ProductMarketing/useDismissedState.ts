import { useCallback, useState } from "react";
import { useUserContext } from "@/providers/User";
import { DISMISSED_MARKETING_PREFIX, storage, storeOptional } from "@/utils/storage";

/** The set of cards that this user has dismissed. */
export function useProductMarketingLocalStorage() {
	const { uuid } = useUserContext().user;
	const storageKey = `${DISMISSED_MARKETING_PREFIX}${uuid}`;
	const dismissedProductMarketingId = useCallback(
		() => storage.readString(storageKey),
		[storageKey],
	);
	const setDismissedProductMarketingId = useCallback(
		(id: string) => storeOptional(storageKey, id),
		[storageKey],
	);
	return { dismissedProductMarketingId, setDismissedProductMarketingId };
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
