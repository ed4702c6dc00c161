import { useEffect } from "react";
import { useIntl } from "react-intl";
import { useAskToLeave } from "@/modules/OfflineWrites";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

/** Calls `leave` when no work waits on the phone, or the user leaves it there. Asks again for each new `leave`. */
export function LeaveForInvitation({ leave }: { leave: () => void }) {
	const { formatMessage } = useIntl();
	const askToLeave = useAskToLeave();
	const ask = useLatest(() =>
		askToLeave({
			title: formatMessage(messages.logoutToJoin),
			confirm: formatMessage(messages.logout),
			leave,
		}),
	);
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs for each invitation
	useEffect(() => ask.current(), [leave]);
	return null;
}
