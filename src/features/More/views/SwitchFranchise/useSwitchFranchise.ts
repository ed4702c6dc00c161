import { useApolloClient } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { fetchSessionData, useStartSession } from "@/modules/Authentication/hooks";
import { authenticatedPostRequest } from "@/modules/Authentication/requests";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { getRefreshToken, storeAuthenticationTokens } from "@/modules/Authentication/tokens";
import { MORE_ROUTE, navigateWhenReady } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { showToast } from "@/tessaline";
import { runSignInChange } from "@/utils/authEvents";
import { decodedId } from "@/utils/encodedId";
import { waitUntilIdle } from "@/utils/idle";
import { withTimeout } from "@/utils/withTimeout";
import { FRANCHISE_PLACE_QUERY } from "./documents";
import { storePlace } from "./franchisePlaces";
import { messages } from "./messages";
import { useClearStaleData } from "./useClearStaleData";
import { useTrackingEvents } from "./useTrackingEvents";

interface Franchise {
	id: string;
	name: string;
	/** Another business has the same name. */
	isNameShared: boolean;
}

/** For everything that is fetched before the switch. */
const PREPARATION_TIMEOUT_MS = 20_000;
/** For the query that tells businesses of the same name apart. */
const PLACE_TIMEOUT_MS = 8000;

/** Exchanges the tokens of one business for those of the same user in another. */
async function fetchAliasTokens(aliasId: string) {
	const refreshToken = await getRefreshToken();
	const { data, errors } = await authenticatedPostRequest("/tokens/get_alias_token", {
		user_id: decodedId(aliasId),
		refresh_token: refreshToken,
	});
	if (errors) throw new Error(`The service gives no tokens: ${errors.status}`);
	if (!data.access_token || !data.refresh_token) throw new Error("Token error");
	return { refreshToken: data.refresh_token, accessToken: data.access_token };
}

/**
 * Switches the user to another business. Everything needed is fetched first, so that nothing has changed if it
 * rejects or the app ends meanwhile.
 */
export function useSwitchFranchise() {
	const { formatMessage } = useIntl();
	const dispatch = useAuthenticationDispatch();
	const startSession = useStartSession();
	const clearStaleData = useClearStaleData();
	const { trackFranchiseSwitch } = useTrackingEvents();
	const client = useApolloClient();

	/** Blocks everything else until the user has seen which business it is. */
	const alertAboutPlace = async (name: string) => {
		const { data } = await withTimeout(
			client.query({ query: FRANCHISE_PLACE_QUERY, fetchPolicy: "network-only" }),
			PLACE_TIMEOUT_MS,
		).catch(() => ({ data: undefined }));
		const { companyDetails, accountOwner } = data?.account ?? {};
		const place = [companyDetails?.address, accountOwner?.name.full].filter(Boolean).join("\n");
		// The list of businesses shows it on one line.
		if (place) storePlace(place.replaceAll("\n", ", "));
		alerts.alert(
			formatMessage(messages.nowInTitle, { name }),
			place || formatMessage(messages.unknownPlace),
		);
	};

	const fetchNextSession = async (aliasId: string) => {
		const tokens = await fetchAliasTokens(aliasId);
		const sessionData = await fetchSessionData(client, tokens.accessToken);
		if (!sessionData) throw new Error("Account fetch failed");
		return { tokens, sessionData };
	};

	return async ({ id, name, isNameShared }: Franchise): Promise<void> => {
		const { tokens, sessionData } = await withTimeout(fetchNextSession(id), PREPARATION_TIMEOUT_MS);
		const activateTokens = await storeAuthenticationTokens(tokens.refreshToken, tokens.accessToken);
		const replaceSession = async () => {
			activateTokens();
			await clearStaleData();
			await startSession(sessionData);
		};
		dispatch({ type: "ACCOUNT_SWITCH_START" });
		try {
			// First, every screen of the former business unmounts.
			await waitUntilIdle();
			await runSignInChange(replaceSession);
			if (isNameShared) await alertAboutPlace(name);
		} finally {
			dispatch({ type: "ACCOUNT_SWITCH_END" });
		}
		if (!isNameShared)
			showToast({ message: formatMessage(messages.successToast), bottomTabsVisible: true });
		trackFranchiseSwitch();
		// Not awaited: a new business may show its setup first, and queued writes must not wait for that.
		void navigateWhenReady({ name: MORE_ROUTE });
	};
}
