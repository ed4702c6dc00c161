import { simulateStep } from "../outside";
import { type Call, createConnection } from "./createConnection";
import type { Voice, VoiceStream } from "./types";

declare module "../outside" {
	interface Questions {
		"does the call's line hold while it is set up?": boolean;
	}
}

/** Browsers play a stream only through an audio element. */
function playVoice(voice: VoiceStream) {
	const player = new Audio();
	player.autoplay = true;
	player.srcObject = voice as unknown as MediaStream;
	return () => {
		player.srcObject = null;
	};
}

/** Simulates a lost network, as a phone reports it. */
function simulateLostNetwork(call: RTCPeerConnection) {
	Object.defineProperty(call, "connectionState", { value: "failed" });
	call.dispatchEvent(new Event("connectionstatechange"));
}

export const voice: Voice = {
	async openMicrophone() {
		const microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
		await simulateStep(0.5);
		return microphone;
	},
	createConnection() {
		const call = new RTCPeerConnection();
		const connection = createConnection(call as unknown as Call, playVoice);
		return {
			...connection,
			connect(microphone, exchangeOffer, events) {
				const exchangeAfterStep = async (offer: string) => {
					try {
						await simulateStep(0.3, "does the call's line hold while it is set up?");
					} catch {
						simulateLostNetwork(call);
					}
					return exchangeOffer(offer);
				};
				return connection.connect(microphone, exchangeAfterStep, events);
			},
		};
	},
	toggleSpeaker: () => undefined,
};

export type { VoiceConnection, VoiceEvents, VoiceStream } from "./types";
