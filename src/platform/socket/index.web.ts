/**
 * A browser opens sockets without headers, so the token travels as a second sub-protocol. Not in the
 * address, which ends up in logs.
 */
export class AuthenticatedWebSocket extends WebSocket {
	constructor(address: string, protocols: string[], accessToken: string) {
		super(address, [...protocols, `token.${accessToken}`]);
	}
}
