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
 * Home doesn't change while it is in view: it starts with this phone's last offer, and applies the service's answer
 * once it loses focus.
 */
export function useHomeOffer(isPending: boolean, complete: () => void) {
	const { id: userId } = useUserContext().user;
	const isYoung = useIsAccountCreatedWithin30Days();
	const navigation = useNavigation();
	const [offer, setOffer] = useState(() => {
		const stored = storage.readObject<StoredOffer>(OFFER_KEY);
		return stored && stored.userId === userId ? stored.offer : undefined;
	});
	const due = useRef(offer);

	const takeOver = useCallback(() => {
		setOffer(due.current);
		if (due.current === "none") complete();
	}, [complete]);
	const noteOffer = useCallback(
		(next: HomeOfferName) => {
			if (next === due.current) return;
			due.current = next;
			storeOptional(OFFER_KEY, { userId, offer: next });
			// Home isn't visible, so the new offer applies at once.
			if (!navigation.isFocused()) takeOver();
			// A new business sees its first offer at once, since the place for it is still empty.
			else if (isYoung) setOffer((shown) => shown ?? next);
		},
		[userId, isYoung, navigation, takeOver],
	);
	useEffect(() => navigation.addListener("blur", takeOver), [navigation, takeOver]);
	const isOffered = offer === undefined ? isYoung : offer !== "none";
	return { offer, noteOffer, isCoreActionComplete: !isPending || !isOffered };
}
