/**
 * Browsers can't send headers with a WebSocket, so the token is sent as a second sub-protocol. It isn't in the
 * address, since addresses are logged.
 */
export class AuthenticatedWebSocket extends WebSocket {
	constructor(address: string, protocols: string[], accessToken: string) {
		super(address, [...protocols, `token.${accessToken}`]);
	}
}
