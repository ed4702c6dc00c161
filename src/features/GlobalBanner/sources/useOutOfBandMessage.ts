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

const CHECK_INTERVAL_MS = 60_000;

/** The stored message that is due now, checked every minute and whenever the list changes. */
function useActiveMessage(): OutOfBandPayload | undefined {
	const accountId = useContext(SessionContext).session?.accountId;
	const [activeMessage, setActiveMessage] = useState<OutOfBandPayload>();
	const updateActiveMessage = useCallback(() => {
		try {
			const list = new OutOfBandMessageList();
			if (accountId) list.pruneMessagesNotMatchingAccountId(accountId);
			const newMessage = list.findActiveMessage()?.data;
			// Each read creates new objects. An unchanged message isn't set again, which would show its banner anew.
			setActiveMessage((current) =>
				JSON.stringify(current) === JSON.stringify(newMessage) ? current : newMessage,
			);
		} catch (error) {
			recordError(error);
		}
	}, [accountId]);
	useEffect(() => {
		updateActiveMessage();
		const timer = setInterval(updateActiveMessage, CHECK_INTERVAL_MS);
		return () => clearInterval(timer);
	}, [updateActiveMessage]);
	useLocalStorageObjectListener(EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING, updateActiveMessage);
	return activeMessage;
}

/** Shows what the service pushed to phones for a time window, one message at a time. */
export function useOutOfBandMessage(): void {
	const activeMessage = useActiveMessage();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	useEffect(() => {
		if (!activeMessage) return;
		const { id, message, dismissable = false } = activeMessage.data;
		let isCurrent = true;
		// The parser loads with the first message.
		Promise.all([import("htmlparser2"), import("./renderOutOfBandBannerContent")])
			.then(([{ parseDocument }, { renderOutOfBandBannerContent }]) => {
				if (!isCurrent) return;
				addBannerData({
					id,
					category: "oobMessage",
					severity: "notice",
					content: renderOutOfBandBannerContent(parseDocument(message)),
					dismissable,
					onDismiss: () => OutOfBandMessage.deleteOutOfBandMessage(activeMessage),
				});
			})
			.catch(recordError);
		return () => {
			isCurrent = false;
			removeBannerData(id);
		};
	}, [activeMessage, addBannerData, removeBannerData]);
}
