import { ApolloLink } from "@apollo/client";
import { getSardineSessionKey } from "@/utils/deviceRisk";

/**
 * Adds one header to each operation, unless there is no value. The value may change only when the
 * thing itself does: operations with different headers can't share a request.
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

/** The native side reports each new session of the product analytics. */
export function setAmplitudeSessionId(sessionId: string | number): void {
	analyticsSessionId = String(sessionId);
}

/** Says which session of the product analytics a request belongs to. */
export const createAmplitudeLink = () =>
	headerLink("x-api-analytics-session", () => analyticsSessionId);

/** Says which session of the device-risk service a request belongs to. */
export const createSardineLink = () =>
	headerLink("x-api-device-risk-session", getSardineSessionKey);

/** The text "true": phones refuse to send a header that isn't a text. */
export const createTovelLink = () => headerLink("x-api-in-tovel-beta", () => "true");
