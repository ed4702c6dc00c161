import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { catchError, from, switchMap, throwError } from "rxjs";
import { renewAccessToken } from "@/modules/Authentication/tokens";
import { ACCESS_TOKEN_HEADER, addAccessTokenToHeaders } from "@/utils/service";

interface RequestContext {
	tokenType?: "auth0" | "brisko";
	headers?: Record<string, string>;
}

/**
 * Sends an operation once more with a new token if the service refuses the current one: the phone can't always tell
 * that a token has expired. It comes after the error link, which only reports the failures that remain. A refused
 * token doesn't sign the user out. Only a refused renewal does.
 */
export const createRenewalLink = () =>
	new ApolloLink((operation, forward) =>
		forward(operation).pipe(
			catchError((error) => {
				const { tokenType, headers } = operation.getContext() as RequestContext;
				const refusedToken = headers?.[ACCESS_TOKEN_HEADER];
				const isRefusal = ServerError.is(error) && error.statusCode === 401;
				if (!isRefusal || tokenType !== "brisko" || !refusedToken) return throwError(() => error);
				return from(renewAccessToken(refusedToken)).pipe(
					switchMap((token) => {
						if (!token) return throwError(() => error);
						operation.setContext(addAccessTokenToHeaders(token, headers));
						return forward(operation);
					}),
				);
			}),
		),
	);
