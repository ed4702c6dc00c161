import { takeStep } from "../outside";
import { type Call, createConnection } from "./createConnection";
import type { Voice, VoiceStream } from "./types";

/** Browsers play a voice only through an element. */
function play(voice: VoiceStream) {
	const player = new Audio();
	player.autoplay = true;
	player.srcObject = voice as unknown as MediaStream;
	return () => {
		player.srcObject = null;
	};
}

export const voice: Voice = {
	async openMicrophone() {
		const microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
		await takeStep(0.5);
		return microphone;
	},
	createConnection: () => createConnection(new RTCPeerConnection() as unknown as Call, play),
	toggleSpeaker: () => undefined,
	keepAwake() {
		// A page that nobody looks at gets none, and then there is no need.
		const lock = globalThis.navigator?.wakeLock?.request("screen").catch(() => undefined);
		return () => void lock?.then((held) => held?.release());
	},
};

export type { VoiceConnection, VoiceEvents, VoiceStream } from "./types";
