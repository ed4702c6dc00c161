import { Platform } from "react-native";
import { pause } from "@/utils/pause";

/** A complete response is delivered within this time, in milliseconds. */
const GRACE = 1000;

type Answer = Response & {
	addListener?: (event: "readyForJSFinalization", hear: () => void) => unknown;
};

/**
 * An iPhone's `fetch` doesn't reject if the connection breaks during a response: reading it would never end.
 * It only reports that the request is over. A text that isn't there soon after that won't arrive.
 */
export const endBrokenAnswers =
	(send: typeof fetch): typeof fetch =>
	async (...request) => {
		const answer: Answer = await send(...request);
		const isOver = new Promise<void>((resolve) => {
			answer.addListener?.("readyForJSFinalization", resolve);
		});
		const readText = answer.text.bind(answer);
		const fail = async () => {
			await isOver;
			await pause(GRACE);
			throw new TypeError("Network request failed");
		};
		answer.text = () => Promise.race([readText(), fail()]);
		return answer;
	};

if (Platform.OS === "ios") globalThis.fetch = endBrokenAnswers(globalThis.fetch);
