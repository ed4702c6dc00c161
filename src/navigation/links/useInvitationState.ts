import { useRef } from "react";
import { useIntl } from "react-intl";
import { INVITED_USER_QUERY } from "@/features/User";
import { useLazyQueryPromise } from "@/graphql/clients";
import { alerts } from "@/platform/alerts";
import { inTime } from "@/utils/inTime";
import { messages } from "./messages";

export type InvitationState = "open" | "used" | "incomplete" | "unknown" | "unanswered";

/** A later answer would interrupt the user's work. */
const PATIENCE = 15_000;

/** For a signed-in user who has opened an invitation. */
export function useInvitationState() {
	const { formatMessage } = useIntl();
	const query = useLazyQueryPromise(() => INVITED_USER_QUERY);
	const latest = useRef<string>(undefined);

	const lookUp = async (invitationCode: string): Promise<InvitationState> => {
		try {
			const asked = query({ invitationCode }, { fetchPolicy: "network-only" });
			const invited = (await inTime(asked, PATIENCE)).data?.invitedUser;
			if (!invited) return "unknown";
			if (invited.accepted) return "used";
			// Without an e-mail address the user couldn't sign in afterwards.
			return invited.email ? "open" : "incomplete";
		} catch {
			return "unanswered";
		}
	};

	return {
		/** Only the invitation that was opened last counts. A second tap on it is ignored while the first lookup runs. */
		async askFor(invitationCode: string) {
			if (latest.current === invitationCode) return "outdated" as const;
			latest.current = invitationCode;
			const state = await lookUp(invitationCode);
			if (latest.current !== invitationCode) return "outdated" as const;
			latest.current = undefined;
			return state;
		},
		explain(state: Exclude<InvitationState, "open">) {
			const next = state === "unanswered" ? messages.openAgain : messages.stillSignedIn;
			alerts.alert(formatMessage(messages[state]), formatMessage(next));
		},
	};
}
