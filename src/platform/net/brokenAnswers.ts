import { Platform } from "react-native";
import { pause } from "@/utils/pause";

/** What has come whole is handed out by then. */
const GRACE = 1000;

type Answer = Response & {
	addListener?: (event: "readyForJSFinalization", hear: () => void) => unknown;
};

/**
 * An iPhone's `fetch` never says that the line broke while an answer was coming in: whoever reads it would wait until
 * his own patience ends. It only tells that the request is over, and what isn't there soon after won't come.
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
