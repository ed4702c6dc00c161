import { ApolloLink } from "@apollo/client";
import { isSubscriptionOperation } from "@apollo/client/utilities";
import { from, switchMap } from "rxjs";
import {
	type AccessToken,
	checkIfTokenIsAuth0,
	getAccessToken,
} from "@/modules/Authentication/tokens";
import { addAccessTokenToHeaders } from "@/utils/service";

/** Run before anybody is signed in. */
const WITHOUT_TOKEN = ["login", "InvitedUser", "AcceptInvitation"];

/**
 * Gives each operation a token that is good now. Where operations wait or are repeated it stands
 * behind those steps, so that every attempt gets a fresh one and nothing fails for a token that ran
 * out while it waited. A repetition replaces the token of the attempt before.
 *
 * Who is about to sign in, or to change the business, asks with the `accessToken` of his context.
 *
 * A subscription may go without: its socket opens as soon as there is a token.
 */
export const createAuthLink = () =>
	new ApolloLink((operation, forward) => {
		if (WITHOUT_TOKEN.includes(operation.operationName ?? "")) return forward(operation);
		const { accessToken } = operation.getContext() as { accessToken?: AccessToken };
		return from(accessToken ? [accessToken] : getAccessToken()).pipe(
			switchMap((token) => {
				if (token || !isSubscriptionOperation(operation.query)) {
					const { headers } = addAccessTokenToHeaders(token, operation.getContext().headers);
					const tokenType = token && checkIfTokenIsAuth0(token) ? "auth0" : "brisko";
					operation.setContext({ headers, tokenType });
				}
				return forward(operation);
			}),
		);
	});
