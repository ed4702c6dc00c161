import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { tap, throwError } from "rxjs";
import {
	checkIfTokenIsAuth0,
	deconstructJwt,
	forgetAccessToken,
} from "@/modules/Authentication/tokens";
import { recordError } from "@/utils/logging";
import { serviceNow } from "@/utils/network";
import { ACCESS_TOKEN_HEADER, NoAccessToken } from "@/utils/service";
import { isSameOwner, type Owner, signedInOwner } from "@/utils/storage";
import type { WriteContext } from "./operationContext";
import { storeSendAttempt } from "./storedWrites";

/**
 * Checks after the auth link that a write is sent with its owner's token, never with another user's. While a user
 * switches to another business, the new token is stored seconds before the new session.
 */
export const createOwnerLink = () =>
	new ApolloLink((operation, forward) => {
		const { owner, storedAs, headers, before } = operation.getContext() as WriteContext;
		const token = headers?.[ACCESS_TOKEN_HEADER];
		// The token couldn't be renewed just now. The write is retried.
		if (storedAs && !token) return throwError(() => new NoAccessToken());
		if (owner && token && !isSameOwner(owner, ownerOf(token)))
			return throwError(() => new Error("Somebody else is signed in"));
		// Stored first, since the app may end before the result.
		if (storedAs) storeSendAttempt(storedAs, { at: serviceNow().toISOString(), before });
		return forward(operation).pipe(
			tap({
				error(error) {
					// If the phone's clock is wrong, an expired token looks valid.
					if (token && ServerError.is(error) && error.statusCode === 401)
						forgetAccessToken(token).catch(recordError);
				},
			}),
		);
	});

/** The identity provider's tokens contain no user id of the service, so the session's user counts as the owner. */
function ownerOf(token: string): Owner | undefined {
	if (checkIfTokenIsAuth0(token)) return signedInOwner();
	const { account_id, user_id } = deconstructJwt(token) ?? {};
	return { accountId: String(account_id), userId: String(user_id) };
}
