import { setTimeout as wait } from "node:timers/promises";
import type { RTCDataChannel } from "werift";
import type { Business } from "../../../core/business";
import { HttpError } from "../../../core/errors";
import { FileResponse } from "../../../core/fileResponse";
import { getOrCreate } from "../../../core/records";
import type { Fields, RestCall } from "../../../core/types";
import { type ConnectedCall, connectCall } from "./connectCall";
import { SpokenConversation, type SpokenWords } from "./SpokenConversation";

/** The business for which each key is valid. */
const businessesByKey = new Map<string, Business>();
export const registerVoiceKey = (key: string, business: Business) =>
	businessesByKey.set(key, business);

/** The conversations that are going on. */
const conversationsByBusiness = new Map<Business, Set<SpokenConversation>>();

/** Simulates a user of that business who speaks to the phone. */
export function speakToPhone(business: Business, words: Fields): void {
	for (const conversation of conversationsByBusiness.get(business) ?? [])
		conversation.say(words as SpokenWords);
}

/** Begins a conversation over the channel of a new call. */
function startConversation(business: Business, channel: RTCDataChannel): SpokenConversation {
	const conversation = new SpokenConversation((event) => {
		if (channel.readyState === "open") channel.send(JSON.stringify(event));
	});
	getOrCreate(conversationsByBusiness, business, () => new Set()).add(conversation);
	channel.onMessage.subscribe((message) => {
		const event = JSON.parse(String(message));
		business.logRequest({
			operation: `voice ${event.type}`,
			kind: "rest",
			variables: event,
			headers: {},
		});
		conversation.receiveEvent(event);
	});
	// With this fault the service accepts the call but stays silent.
	if (!business.takeFault("voice session", "dropBefore")) conversation.begin();
	return conversation;
}

/** Answers a call. The body and the response are the WebRTC descriptions of the two ends. */
export async function takeCall({ raw, token }: RestCall): Promise<FileResponse> {
	const business = businessesByKey.get(token ?? "");
	if (!business || !raw) throw new HttpError(401, { error: "This key lets nobody in" });
	const fault = business.takeFault("POST /v1/realtime");
	if (fault?.kind === "delay") await wait(fault.ms ?? 1000);
	if (fault?.kind === "status") throw new HttpError(fault.status ?? 401, fault.body);

	let conversation: SpokenConversation | undefined;
	let call: ConnectedCall | undefined;
	// `drop-sockets` breaks calls, too.
	const socket = { terminate: () => call?.breakOff() };
	call = await connectCall({
		offer: raw.toString(),
		onChannelOpen: (channel) => {
			conversation = startConversation(business, channel);
		},
		onEnd: () => {
			business.sockets.delete(socket);
			if (!conversation) return;
			conversationsByBusiness.get(business)?.delete(conversation);
			conversation.end();
		},
	});
	business.sockets.add(socket);
	if (fault?.kind === "dropBefore") call.breakOff();
	return new FileResponse("application/sdp", Buffer.from(call.answer));
}
