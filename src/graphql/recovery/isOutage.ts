import { ServerError } from "@apollo/client/errors";
import { isNetworkFailure } from "@/utils/network";
import { NoAccessToken } from "@/utils/service";

/**
 * Whether a question failed for something that passes: no answer came, or not the service's own (a hotel's
 * sign-in page), the service was down, or the token couldn't be renewed. A refusal stays one, however often
 * it is asked for.
 */
export function isOutage(error: unknown): boolean {
	if (!ServerError.is(error)) return error instanceof NoAccessToken || isNetworkFailure(error);
	return error.statusCode < 400 || error.statusCode >= 500;
}
