import type { Dispatch } from "react";
import { AcceptedVia } from "@/graphql/enums";
import type { AuthenticationAction } from "@/modules/Authentication/state";
import type { Session } from "@/providers/Session";
import { recordError } from "@/utils/logging";
import type { DeferredValues } from "./deferredScreens";
import type { InvitationState } from "./useInvitationState";

const channels: Record<string, AcceptedVia> = { sms: AcceptedVia.SMS, email: AcceptedVia.EMAIL };

interface JoinTeam {
	details: DeferredValues;
	dispatch: Dispatch<AuthenticationAction>;
	logout: () => Promise<void>;
	session: Session | undefined;
	/** What the service knows of an invitation; "outdated" when another one was opened meanwhile. */
	askFor: (invitationCode: string) => Promise<InvitationState | "outdated">;
	/** Says why somebody stays signed in. */
	explain: (state: Exclude<InvitationState, "open">) => void;
}

/**
 * An invitation is for a new account, so whoever is signed in has to leave. Only an open one is worth
 * that: people tap old ones too, and without a network nobody gets in again.
 */
export async function handleJoinTeam(join: JoinTeam): Promise<void> {
	const { details, dispatch, logout, session, askFor, explain } = join;
	const { deep_link_sub1: channel, deep_link_sub2: invitationCode } = details;
	const acceptedVia = Object.hasOwn(channels, String(channel)) && channels[String(channel)];
	if (!acceptedVia || typeof invitationCode !== "string" || !invitationCode) {
		recordError("JoinTeam: unknown media source");
		return;
	}
	const forcedLogout = Boolean(session?.userId);
	if (forcedLogout) {
		const state = await askFor(invitationCode);
		if (state === "outdated") return;
		if (state !== "open") return explain(state);
		void logout();
	}
	dispatch({ type: "JOIN_TEAM_START", payload: { invitationCode, acceptedVia, forcedLogout } });
}
