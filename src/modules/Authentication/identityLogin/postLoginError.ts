import type { IntlFormatters } from "react-intl";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { recordErrorLog } from "@/utils/logging";
import { messages } from "./messages";

export const FAILURES = {
	noCredentials: "Auth0 Authorize: No credentials returned",
	noSession: "Session was not created when trying to write tokens to keychain",
	server: "Exchange Error: Server Error",
	banned: "Exchange Error: Account Banned",
	blocked: "Exchange Error: Account Blocked",
	network: "Exchange Error: Network Error",
} as const;

/** Why the service refused the provider's token. A request without a response counts as 500. */
export function handleExchangeTokenErrors(status: number): string {
	if (status >= 500) return FAILURES.server;
	if (status === 401) return FAILURES.banned;
	return status === 403 ? FAILURES.blocked : FAILURES.network;
}

/** The text after the first "CAUSE:"; empty without one. */
export const getErrorCodeFromAuth0Error = (message: string): string =>
	message.split("CAUSE:").slice(1).join("CAUSE:").trim();

const isCauseCode = (reason: string) => /^[A-Z]{2,3}\d+$/.test(reason);

/** Shows and logs why the sign-in failed. Shows nothing if the user closed the page. */
export function handleAuth0PostLoginError(
	reason: string,
	formatMessage: IntlFormatters["formatMessage"],
): void {
	if (reason === FAILURES.network) {
		alerts.alert(
			formatMessage(commonMessages.unavailableNetworkTitle),
			formatMessage(commonMessages.unavailableNetworkMessage),
		);
		return;
	}
	recordErrorLog("Auth0 post login error", { reason });
	if (reason === FAILURES.noCredentials) return;
	const texts: Record<string, string> = {
		[FAILURES.banned]: formatMessage(messages.invalidLogin),
		[FAILURES.blocked]: formatMessage(messages.accountBlocked),
	};
	const text = isCauseCode(reason) ? reason : texts[reason];
	alerts.alert(formatMessage(messages.loginError), text ?? formatMessage(messages.somethingWrong));
}
