import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import { useUserContext } from "@/providers/User";
import { remember, storage } from "@/utils/storage";

const OFFER_KEY = "@homeOffer";

/** What stands at the top of Home: the first piece of work, a way to the computer, or nothing. */
export type HomeOfferName = "first action" | "desktop" | "none";

interface StoredOffer {
	userId: string;
	offer: HomeOfferName;
}

/** Somebody who has just signed up has no work yet: his first Home needn't ask. */
export const offerFirstAction = (userId: string): void =>
	remember(OFFER_KEY, { userId, offer: "first action" } satisfies StoredOffer);

/**
 * Home is never rebuilt under the finger: it begins with what was offered last on this phone, and takes over
 * what the service says by now once it isn't in front.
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
			remember(OFFER_KEY, { userId, offer: next });
			// What was made elsewhere isn't asked for any more when one comes back.
			if (!navigation.isFocused()) takeOver();
			// A new business has been waiting for it: nothing else was there before.
			else if (isYoung) setOffer((shown) => shown ?? next);
		},
		[userId, isYoung, navigation, takeOver],
	);
	useEffect(() => navigation.addListener("blur", takeOver), [navigation, takeOver]);
	const isOffered = offer === undefined ? isYoung : offer !== "none";
	return { offer, noteOffer, isCoreActionComplete: !isPending || !isOffered };
}
