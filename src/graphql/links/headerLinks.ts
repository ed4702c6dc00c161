import { ApolloLink } from "@apollo/client";
import { getSardineSessionKey } from "@/utils/deviceRisk";

/**
 * Adds a header to each operation, if there is a value. The value shouldn't change without need, since operations
 * with different headers can't share a request.
 */
const headerLink = (name: string, value: () => string) =>
	new ApolloLink((operation, forward) => {
		const text = value();
		if (text)
			operation.setContext(({ headers }: { headers?: Record<string, string> }) => ({
				headers: { ...headers, [name]: text },
			}));
		return forward(operation);
	});

let analyticsSessionId = "";

/** Called by the native side for each new session of the product analytics. */
export function setAmplitudeSessionId(sessionId: string | number): void {
	analyticsSessionId = String(sessionId);
}

/** Tells the service the session of the product analytics. */
export const createAmplitudeLink = () =>
	headerLink("x-api-analytics-session", () => analyticsSessionId);

/** Tells the service the session of the device-risk service. */
export const createSardineLink = () =>
	headerLink("x-api-device-risk-session", getSardineSessionKey);

/** The value is a string, since phones refuse to send other header values. */
export const createTovelLink = () => headerLink("x-api-in-tovel-beta", () => "true");
