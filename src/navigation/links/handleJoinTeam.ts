import type { Dispatch } from "react";
import { AcceptedVia } from "@/graphql/enums";
import type { AuthenticationAction } from "@/modules/Authentication/state";
import type { Session } from "@/providers/Session";
import { recordError } from "@/utils/logging";
import type { DeferredValues } from "./deferredScreens";

const channels: Record<string, AcceptedVia> = { sms: AcceptedVia.SMS, email: AcceptedVia.EMAIL };

interface JoinTeam {
	details: DeferredValues;
	dispatch: Dispatch<AuthenticationAction>;
	logout: () => Promise<void>;
	session: Session | undefined;
}

/** An invitation is for a new account, so whoever is signed in has to leave; a broken one changes nothing. */
export function handleJoinTeam({ details, dispatch, logout, session }: JoinTeam): void {
	const { deep_link_sub1: channel, deep_link_sub2: invitationCode } = details;
	const acceptedVia = Object.hasOwn(channels, String(channel)) && channels[String(channel)];
	if (!acceptedVia || typeof invitationCode !== "string" || !invitationCode) {
		recordError("JoinTeam: unknown media source");
		return;
	}
	const forcedLogout = Boolean(session?.userId);
	if (forcedLogout) void logout();
	dispatch({ type: "JOIN_TEAM_START", payload: { invitationCode, acceptedVia, forcedLogout } });
}
