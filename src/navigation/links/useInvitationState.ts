import { useRef } from "react";
import { useIntl } from "react-intl";
import { INVITED_USER_QUERY } from "@/features/User";
import { useLazyQueryPromise } from "@/graphql/clients";
import { alerts } from "@/platform/alerts";
import { withTimeout } from "@/utils/withTimeout";
import { messages } from "./messages";

export type InvitationState = "open" | "used" | "incomplete" | "unknown" | "unanswered";

/** A later result would interrupt the user's work. */
const QUERY_TIMEOUT_MS = 15_000;

/** For a signed-in user who has opened an invitation. */
export function useInvitationState() {
	const { formatMessage } = useIntl();
	const fetchInvitation = useLazyQueryPromise(() => INVITED_USER_QUERY);
	/** The code of the invitation that was opened last, while its state is being fetched. */
	const pendingCode = useRef<string>(undefined);

	const queryState = async (invitationCode: string): Promise<InvitationState> => {
		try {
			const query = fetchInvitation({ invitationCode }, { fetchPolicy: "network-only" });
			const { data } = await withTimeout(query, QUERY_TIMEOUT_MS);
			const invitedUser = data?.invitedUser;
			if (!invitedUser) return "unknown";
			if (invitedUser.accepted) return "used";
			// Without an e-mail address the user couldn't sign in afterwards.
			return invitedUser.email ? "open" : "incomplete";
		} catch {
			return "unanswered";
		}
	};

	return {
		/** Only the invitation that was opened last counts. A second tap on it is ignored while the first query runs. */
		async fetchInvitationState(invitationCode: string) {
			if (pendingCode.current === invitationCode) return "outdated" as const;
			pendingCode.current = invitationCode;
			const state = await queryState(invitationCode);
			if (pendingCode.current !== invitationCode) return "outdated" as const;
			pendingCode.current = undefined;
			return state;
		},
		alertAboutState(state: Exclude<InvitationState, "open">) {
			const hint = state === "unanswered" ? messages.openAgain : messages.stillSignedIn;
			alerts.alert(formatMessage(messages[state]), formatMessage(hint));
		},
	};
}
