import type { Dispatch } from "react";
import { AcceptedVia } from "@/graphql/enums";
import type { AuthenticationAction } from "@/modules/Authentication/state";
import type { Session } from "@/providers/Session";
import { recordError } from "@/utils/logging";
import type { DeferredValues } from "./deferredScreens";
import type { InvitationState } from "./useInvitationState";

const invitationChannels = new Map<unknown, AcceptedVia>([
	["sms", AcceptedVia.SMS],
	["email", AcceptedVia.EMAIL],
]);

interface JoinTeam {
	details: DeferredValues;
	dispatch: Dispatch<AuthenticationAction>;
	/** Logs the user out and then calls back, unless unsent work keeps the user here. */
	logoutFirst: (onLogout: () => void) => void;
	session: Session | undefined;
	/** "outdated" if another invitation was opened meanwhile. */
	fetchInvitationState: (invitationCode: string) => Promise<InvitationState | "outdated">;
	/** Tells the user why the invitation wasn't accepted. */
	alertAboutState: (state: Exclude<InvitationState, "open">) => void;
}

/**
 * An invitation creates a new account, so the signed-in user has to be logged out. That happens only for an invitation
 * that is confirmed as open: it may be an old one, and offline the user couldn't sign in again.
 */
export async function handleJoinTeam(join: JoinTeam): Promise<void> {
	const { details, dispatch, logoutFirst, session, fetchInvitationState, alertAboutState } = join;
	const { deep_link_sub1: channel, deep_link_sub2: invitationCode } = details;
	const acceptedVia = invitationChannels.get(channel);
	if (!acceptedVia || typeof invitationCode !== "string" || !invitationCode) {
		recordError("JoinTeam: unknown media source");
		return;
	}
	const forcedLogout = Boolean(session?.userId);
	const payload = { invitationCode, acceptedVia, forcedLogout };
	const startJoining = () => dispatch({ type: "JOIN_TEAM_START", payload });
	if (!forcedLogout) return startJoining();
	const state = await fetchInvitationState(invitationCode);
	if (state === "outdated") return;
	if (state !== "open") return alertAboutState(state);
	logoutFirst(startJoining);
}
