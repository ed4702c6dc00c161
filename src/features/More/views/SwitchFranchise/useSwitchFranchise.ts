import { useApolloClient } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useWriteSessionWithTokens } from "@/modules/Authentication/hooks";
import { authenticatedPostRequest } from "@/modules/Authentication/requests";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import {
	type AccessToken,
	getAccessToken,
	getRefreshToken,
	type RefreshToken,
} from "@/modules/Authentication/tokens";
import { FRANCHISE_SWITCHER_ROUTE, MORE_ROUTE, navigateWhenReady } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { identity } from "@/platform/identity";
import { showToast } from "@/tessaline";
import { duringSignInChange } from "@/utils/authEvents";
import { decodedId } from "@/utils/encodedId";
import { inTime } from "@/utils/inTime";
import { recordError } from "@/utils/logging";
import { FRANCHISE_PLACE_QUERY } from "./documents";
import { messages } from "./messages";
import { useClearStaleData } from "./useClearStaleData";
import { useGoOnWithCopies } from "./useGoOnWithCopies";
import { useTrackingEvents } from "./useTrackingEvents";

export interface Tokens {
	refreshToken: RefreshToken;
	accessToken: AccessToken;
}

interface Franchise {
	id: string;
	name: string;
	/** Another one has the same name. */
	isNameShared: boolean;
}

/** For the answer that tells two businesses of one name apart. */
const PATIENCE = 8000;

/** Trades the tokens of one business for those of the same person in another. */
async function fetchAliasTokens(aliasId: string, refreshToken: RefreshToken): Promise<Tokens> {
	const { data, errors } = await authenticatedPostRequest("/tokens/get_alias_token", {
		user_id: decodedId(aliasId),
		refresh_token: refreshToken,
	});
	if (errors) throw new Error(`The service gives no tokens: ${errors.status}`);
	if (!data.access_token || !data.refresh_token) throw new Error("Token error");
	return { refreshToken: data.refresh_token, accessToken: data.access_token };
}

/**
 * Moves the person to another of his businesses. Rejects when it never began: then nothing has changed.
 * From then on no screen of either stands until it is settled; what came of it is told on the next one.
 */
export function useSwitchFranchise() {
	const { formatMessage } = useIntl();
	const dispatch = useAuthenticationDispatch();
	const writeSession = useWriteSessionWithTokens();
	const clearStaleData = useClearStaleData();
	const goOnWithCopies = useGoOnWithCopies();
	const { trackFranchiseSwitch } = useTrackingEvents();
	const client = useApolloClient();

	/** Nothing else can be pressed before he has seen whose business it is. */
	const tellWhere = async (name: string) => {
		const { data } = await inTime(
			client.query({ query: FRANCHISE_PLACE_QUERY, fetchPolicy: "network-only" }),
			PATIENCE,
		).catch(() => ({ data: undefined }));
		const { companyDetails, accountOwner } = data?.account ?? {};
		const place = [companyDetails?.address, accountOwner?.name.full].filter(Boolean).join("\n");
		alerts.alert(
			formatMessage(messages.nowInTitle, { name }),
			place || formatMessage(messages.unknownPlace),
		);
	};

	const signIn = async ({ refreshToken, accessToken }: Tokens) =>
		Boolean(
			// A missing business is a failure too. The writer has reported what went wrong.
			await writeSession(refreshToken, accessToken, { keepsIdentity: true }).catch(() => undefined),
		);

	/** Whether the person is where he wanted to go. */
	const move = async (from: Tokens, to: Tokens): Promise<boolean> => {
		const putBack = await clearStaleData();
		if (await signIn(to)) {
			// It would go on renewing the tokens of the business that he has left.
			await identity.clear().catch(recordError);
			return true;
		}
		putBack();
		if (await signIn(from)) return false;
		putBack();
		return goOnWithCopies(from);
	};

	const change = async ({ id, name, isNameShared }: Franchise): Promise<void> => {
		const [refreshToken, accessToken] = [await getRefreshToken(), await getAccessToken()];
		if (!refreshToken || !accessToken) throw new Error("No access token");
		const tokens = await fetchAliasTokens(id, refreshToken);
		dispatch({ type: "ACCOUNT_SWITCH_START" });
		const hasMoved = await move({ refreshToken, accessToken }, tokens)
			.then(async (isThere) => {
				if (isThere && isNameShared) await tellWhere(name);
				return isThere;
			})
			.finally(() => dispatch({ type: "ACCOUNT_SWITCH_END" }));
		if (!hasMoved) {
			await navigateWhenReady({ name: FRANCHISE_SWITCHER_ROUTE, params: { hasFailed: true } });
			return;
		}
		if (!isNameShared)
			showToast({ message: formatMessage(messages.successToast), bottomTabsVisible: true });
		trackFranchiseSwitch();
		// A new business may ask its questions first: what waits to be sent doesn't wait for them.
		void navigateWhenReady({ name: MORE_ROUTE });
	};
	return (franchise: Franchise): Promise<void> => duringSignInChange(() => change(franchise));
}
