import { ApolloLink } from "@apollo/client";
import { isSubscriptionOperation } from "@apollo/client/utilities";
import { from, switchMap } from "rxjs";
import {
	type AccessToken,
	checkIfTokenIsAuth0,
	getAccessToken,
} from "@/modules/Authentication/tokens";
import { addAccessTokenToHeaders } from "@/utils/service";

/** Operations that run before the sign-in. */
const WITHOUT_TOKEN = ["login", "InvitedUser", "AcceptInvitation"];

/**
 * Adds a valid access token to each operation. In the offline clients it comes after the queue and the retry link, so
 * that each attempt gets a valid token, however long the operation has waited.
 *
 * During a sign-in or a change of business, operations pass their own token as `accessToken` in the context.
 *
 * A subscription may go on without a token: its socket opens as soon as there is one.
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
