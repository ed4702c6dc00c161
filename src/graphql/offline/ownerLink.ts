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
import { noteSending } from "./storedWrites";

/**
 * Stands behind the authentication, as the last look at what leaves: nobody's work goes out with another
 * person's token. A change of business stores the new token seconds before the new session.
 */
export const createOwnerLink = () =>
	new ApolloLink((operation, forward) => {
		const { owner, storedAs, headers, before } = operation.getContext() as WriteContext;
		const token = headers?.[ACCESS_TOKEN_HEADER];
		// It couldn't be renewed just now, and the write has time.
		if (storedAs && !token) return throwError(() => new NoAccessToken());
		if (owner && token && !isSameOwner(owner, ownerOf(token)))
			return throwError(() => new Error("Somebody else is signed in"));
		// The app may end before the answer.
		if (storedAs) noteSending(storedAs, { at: serviceNow().toISOString(), before });
		return forward(operation).pipe(
			tap({
				error(error) {
					// With a wrong phone clock a token that has run out looks good.
					if (token && ServerError.is(error) && error.statusCode === 401)
						forgetAccessToken(token).catch(recordError);
				},
			}),
		);
	});

/** The identity provider's tokens don't name anybody whom the service knows: there the session decides. */
function ownerOf(token: string): Owner | undefined {
	if (checkIfTokenIsAuth0(token)) return signedInOwner();
	const { account_id, user_id } = deconstructJwt(token) ?? {};
	return { accountId: String(account_id), userId: String(user_id) };
}
