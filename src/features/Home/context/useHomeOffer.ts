import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import { useUserContext } from "@/providers/User";
import { storage, storeOptional } from "@/utils/storage";

const OFFER_KEY = "@homeOffer";

/** What Home offers at the top: the first quote or invoice, the desktop version, or nothing. */
export type HomeOfferName = "first action" | "desktop" | "none";

interface StoredOffer {
	userId: string;
	offer: HomeOfferName;
}

/**
 * Stores the offer of a first action after a sign-up. There is no work yet, so the first Home needn't ask the service.
 */
export const offerFirstAction = (userId: string): void =>
	storeOptional(OFFER_KEY, { userId, offer: "first action" } satisfies StoredOffer);

/**
 * Home doesn't change while it is in view: it starts with this phone's last offer, and applies the service's response
 * once it loses focus.
 */
export function useHomeOffer(isCoreActionPending: boolean, completeCoreAction: () => void) {
	const { id: userId } = useUserContext().user;
	const isNewAccount = useIsAccountCreatedWithin30Days();
	const navigation = useNavigation();
	const [offer, setOffer] = useState(() => {
		const storedOffer = storage.readObject<StoredOffer>(OFFER_KEY);
		return storedOffer && storedOffer.userId === userId ? storedOffer.offer : undefined;
	});
	const nextOffer = useRef(offer);

	const applyNextOffer = useCallback(() => {
		setOffer(nextOffer.current);
		if (nextOffer.current === "none") completeCoreAction();
	}, [completeCoreAction]);
	const setNextOffer = useCallback(
		(newOffer: HomeOfferName) => {
			if (newOffer === nextOffer.current) return;
			nextOffer.current = newOffer;
			storeOptional(OFFER_KEY, { userId, offer: newOffer });
			// Home isn't visible, so the new offer applies at once.
			if (!navigation.isFocused()) {
				applyNextOffer();
				return;
			}
			// A new business sees its first offer at once, since the place for it is still empty.
			if (isNewAccount) setOffer((visibleOffer) => visibleOffer ?? newOffer);
		},
		[userId, isNewAccount, navigation, applyNextOffer],
	);
	useEffect(() => navigation.addListener("blur", applyNextOffer), [navigation, applyNextOffer]);
	const isOffered = offer === undefined ? isNewAccount : offer !== "none";
	return { offer, setNextOffer, isCoreActionComplete: !isCoreActionPending || !isOffered };
}
