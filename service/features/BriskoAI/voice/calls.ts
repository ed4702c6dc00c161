import { setTimeout as wait } from "node:timers/promises";
import type { Business } from "../../../core/business";
import { HttpError } from "../../../core/errors";
import { FileResponse } from "../../../core/fileResponse";
import type { Fields, RestCall } from "../../../core/types";
import { answerCall } from "./answerCall";
import { SpokenConversation, type SpokenWords } from "./SpokenConversation";

/** The business for which each key is valid. */
const keys = new Map<string, Business>();
export const registerVoiceKey = (key: string, business: Business) => keys.set(key, business);

const conversations = new Map<Business, Set<SpokenConversation>>();

/** Simulates a user of that business who speaks to the phone. */
export function speakToPhone(business: Business, words: Fields): void {
	for (const conversation of conversations.get(business) ?? [])
		conversation.say(words as SpokenWords);
}

/** Answers a call. The body and the response are the WebRTC descriptions of the two ends. */
export async function takeCall({ raw, token }: RestCall): Promise<FileResponse> {
	const business = keys.get(token ?? "");
	if (!business || !raw) throw new HttpError(401, { error: "This key lets nobody in" });
	const fault = business.takeFault("POST /v1/realtime");
	if (fault?.kind === "delay") await wait(fault.ms ?? 1000);
	if (fault?.kind === "status") throw new HttpError(fault.status ?? 401, fault.body);

	const known = conversations.get(business) ?? new Set();
	conversations.set(business, known);
	let end = () => {};
	const call = await answerCall(
		raw.toString(),
		(channel) => {
			const conversation = new SpokenConversation((event) => {
				if (channel.readyState === "open") channel.send(JSON.stringify(event));
			});
			known.add(conversation);
			end = () => {
				known.delete(conversation);
				conversation.end();
			};
			channel.onMessage.subscribe((data) => {
				const event = JSON.parse(String(data));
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
		},
		() => {
			business.sockets.delete(socket);
			end();
		},
	);
	const socket = { terminate: () => call.vanish() };
	business.sockets.add(socket);
	if (fault?.kind === "dropBefore") call.vanish();
	return new FileResponse("application/sdp", Buffer.from(call.answer));
}
