import { addAccessTokenToHeaders } from "@/utils/service";

/** A socket whose opening request carries the access token as a header. */
export class AuthenticatedWebSocket extends WebSocket {
	constructor(address: string, protocols: string[], accessToken: string) {
		// @ts-expect-error The phones' sockets take headers too.
		super(address, protocols, addAccessTokenToHeaders(accessToken));
	}
}
