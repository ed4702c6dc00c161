import { useEffect } from "react";
import { useIntl } from "react-intl";
import { useConfirmLeaving } from "@/modules/OfflineWrites";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

/** Calls `onLeave` when no work waits on the phone, or the user leaves it there. Asks again for each new `onLeave`. */
export function LeaveForInvitation({ onLeave }: { onLeave: () => void }) {
	const { formatMessage } = useIntl();
	const askToLeave = useConfirmLeaving();
	const askRef = useLatest(() =>
		askToLeave({
			title: formatMessage(messages.logoutToJoin),
			confirm: formatMessage(messages.logout),
			leave: onLeave,
		}),
	);
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs for each invitation
	useEffect(() => askRef.current(), [onLeave]);
	return null;
}
