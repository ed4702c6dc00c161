import { startService } from "../../service/main";

/**
 * A stand-in of the service for a test file. Modules of the app read its address while they load, so
 * the test requires them after this has started.
 */
export async function startStandIn() {
	const service = await startService();
	Object.assign(globalThis, { briskoService: service.url });
	const post = async (path: string, body: object) =>
		(await fetch(service.url + path, { method: "POST", body: JSON.stringify(body) })).json();
	return {
		...service,
		/** Tells the service what to do, as its README lists it. */
		control: (action: string, body: object = {}) => post(`/control/${action}`, body),
		/** Puts the tokens of one of the sample people into the app's token store. */
		async signIn(login = "maya@greenfield.example") {
			const tokens = await post("/api/tokens", { login, password: "garden-gate" });
			const { setAuthenticationTokens } = require("@/modules/Authentication/tokens");
			await setAuthenticationTokens(tokens.refresh_token, tokens.access_token);
		},
	};
}
