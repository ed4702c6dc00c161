import { startService } from "../../service/main";

const OWNER = "maya@greenfield.example";

/**
 * Starts a stand-in service for a test file. The app's modules read its address while they load, so the test
 * has to require them after this.
 */
export async function startStandIn() {
	const service = await startService();
	Object.assign(globalThis, { briskoService: service.url });
	const post = async (path: string, body: object) =>
		(await fetch(service.url + path, { method: "POST", body: JSON.stringify(body) })).json();
	return {
		...service,
		/** Sends one of the control requests that service/README.md lists. */
		control: (action: string, body: object = {}) => post(`/control/${action}`, body),
		/** Stores the tokens of one of the sample users in the app's token store. */
		async signIn(login = OWNER) {
			const tokens = await post("/api/tokens", { login, password: "garden-gate" });
			const { setAuthenticationTokens } = require("@/modules/Authentication/tokens");
			await setAuthenticationTokens(tokens.refresh_token, tokens.access_token);
		},
	};
}

/** A stand-in service for all tests of a file. `login` signs in first; with null nobody is signed in. */
export function standIn(login: string | null = OWNER) {
	const service = {} as Awaited<ReturnType<typeof startStandIn>>;
	beforeAll(async () => {
		Object.assign(service, await startStandIn());
		if (login) await service.signIn(login);
	});
	afterAll(() => service.stop());
	return service;
}

/** A stand-in service that has its sample records again before each test, with the owner signed in. */
export function freshStandIn() {
	const service = standIn(null);
	beforeEach(async () => {
		await service.control("reset");
		await service.signIn();
	});
	return service;
}
