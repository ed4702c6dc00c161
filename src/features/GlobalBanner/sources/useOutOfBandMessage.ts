import { useCallback, useContext, useEffect, useState } from "react";
import { useGlobalBannerActions } from "@/providers/GlobalBanner";
import { SessionContext } from "@/providers/Session";
import { recordError } from "@/utils/logging";
import {
	OutOfBandMessage,
	OutOfBandMessageList,
	type OutOfBandPayload,
} from "@/utils/outOfBandMessages";
import {
	EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING,
	useLocalStorageObjectListener,
} from "@/utils/storage";

const MINUTE = 60_000;

/** The stored message that is due now, checked every minute and whenever the list changes. */
function useActiveMessage(): OutOfBandPayload | undefined {
	const accountId = useContext(SessionContext).session?.accountId;
	const [active, setActive] = useState<OutOfBandPayload>();
	const look = useCallback(() => {
		try {
			const list = new OutOfBandMessageList();
			if (accountId) list.pruneMessagesNotMatchingAccountId(accountId);
			const next = list.findActiveMessage()?.data;
			// Each read creates new objects; an unchanged message isn't set again.
			setActive((now) => (JSON.stringify(now) === JSON.stringify(next) ? now : next));
		} catch (error) {
			recordError(error);
		}
	}, [accountId]);
	useEffect(() => {
		look();
		const timer = setInterval(look, MINUTE);
		return () => clearInterval(timer);
	}, [look]);
	useLocalStorageObjectListener(EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING, look);
	return active;
}

/** Shows what the service pushed to phones for a time window, one message at a time. */
export function useOutOfBandMessage(): void {
	const active = useActiveMessage();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	useEffect(() => {
		if (!active) return;
		const { id, message, dismissable = false } = active.data;
		let isWanted = true;
		// The parser loads with the first message.
		Promise.all([import("htmlparser2"), import("./renderOutOfBandBannerContent")])
			.then(([{ parseDocument }, { renderOutOfBandBannerContent }]) => {
				if (!isWanted) return;
				addBannerData({
					id,
					category: "oobMessage",
					severity: "notice",
					content: renderOutOfBandBannerContent(parseDocument(message)),
					dismissable,
					onDismiss: () => OutOfBandMessage.deleteOutOfBandMessage(active),
				});
			})
			.catch(recordError);
		return () => {
			isWanted = false;
			removeBannerData(id);
		};
	}, [active, addBannerData, removeBannerData]);
}
