import { CombinedGraphQLErrors, ServerError } from "@apollo/client/errors";
import { ErrorLink } from "@apollo/client/link/error";
import { getSpanishTexts } from "@/intl";
import { getAccessToken } from "@/modules/Authentication/tokens";
import { alerts } from "@/platform/alerts";
import { AuthEventReason, emitForcedLogoutEvent } from "@/utils/authEvents";
import {
	logGraphQLOperationIfOffline,
	recordError,
	recordErrorLog,
	recordGraphQLNetworkError,
} from "@/utils/logging";
import { isNetworkFailure, outcomeOf } from "@/utils/network";
import { ACCESS_TOKEN_HEADER, GRAPHQL_UNDEFINED_FIELD_ERROR } from "@/utils/service";
import { APP_LOCALE_LANGUAGE_KEY, storage } from "@/utils/storage";
import { messages } from "./messages";

const LOGOUT_REASONS: Record<number, AuthEventReason> = {
	401: AuthEventReason.GQL_DETECTED_ACCOUNT_BLOCKED,
	403: AuthEventReason.GQL_DETECTED_ACCOUNT_BANNED,
};

/** Reports failures. It comes before the links that queue or retry an operation, to see only the final result. */
export const createErrorLink = () =>
	new ErrorLink(({ error, operation }) => {
		// An error thrown here would reach the caller instead of the service's result.
		try {
			logGraphQLOperationIfOffline(operation.operationName ?? "");
			if (CombinedGraphQLErrors.is(error)) reportGraphQLErrors(error, operation.operationName);
			else
				reportNetworkError(
					error,
					operation.operationName,
					operation.getContext() as RequestContext,
				);
		} catch (unexpected) {
			recordError(unexpected);
		}
	});

function reportGraphQLErrors({ errors }: CombinedGraphQLErrors, operationName?: string) {
	for (const { message, extensions, locations, path } of errors) {
		if (extensions?.code === GRAPHQL_UNDEFINED_FIELD_ERROR) alerts.alert(updateText());
		// `value` and `problems` repeat refused variables, such as a client's name, number and address.
		const { value, problems, ...safeExtensions } = extensions ?? {};
		recordErrorLog(message, {
			graphQLErrorDetails: { operationName, extensions: safeExtensions, path, locations },
		});
	}
}

/** Translates without React, in the language that the screens use. */
function updateText(): string {
	const { id, defaultMessage } = messages.updateToView;
	const isSpanish = storage.readString(APP_LOCALE_LANGUAGE_KEY) === "es";
	return (isSpanish && getSpanishTexts()?.[id]) || defaultMessage;
}

interface RequestContext {
	start?: number;
	tokenType?: "auth0" | "brisko";
	headers?: Record<string, string>;
}

function reportNetworkError(
	error: Error,
	operationName: string | undefined,
	requestContext: RequestContext,
) {
	if (isNetworkFailure(error)) return;
	const requestRoundTripTimeMs = requestContext.start && Date.now() - requestContext.start;
	recordGraphQLNetworkError(error, { operationName, requestRoundTripTimeMs });
	// A guest network's login page may have such a status too.
	const isRefusal = ServerError.is(error) && outcomeOf(error) === "refused";
	const reason = isRefusal ? LOGOUT_REASONS[error.statusCode] : undefined;
	if (reason && requestContext.tokenType === "auth0")
		signOutIfCurrent(requestContext.headers?.[ACCESS_TOKEN_HEADER], reason).catch(recordError);
}

/** Ignores a late refusal of an older token, which says nothing about the user who is signed in now. */
async function signOutIfCurrent(refusedToken: string | undefined, reason: AuthEventReason) {
	if (refusedToken && refusedToken === (await getAccessToken())) emitForcedLogoutEvent(reason);
}
