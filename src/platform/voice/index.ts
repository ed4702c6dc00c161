import InCallManager from "react-native-incall-manager";
import { mediaDevices, RTCPeerConnection } from "react-native-webrtc";
import { conversation } from "./conversation";
import { type Call, createConnection } from "./createConnection";
import { allowHeadset } from "./headset";
import type { Voice, VoiceStream } from "./types";

export const voice: Voice = {
	async openMicrophone() {
		const microphone = await mediaDevices.getUserMedia({ audio: true });
		for (const track of microphone.getTracks()) {
			const stop = track.stop.bind(track);
			// `stop` only mutes the track, which then stays in memory. It is released a second later, when the call
			// has ended.
			track.stop = () => {
				stop();
				setTimeout(() => track.release(), 1000);
			};
		}
		// Asked before the loudspeaker is switched on, which looks for a headset only once.
		await allowHeadset();
		return microphone as unknown as VoiceStream;
	},
	createConnection: () => createConnection(new RTCPeerConnection() as unknown as Call),
	toggleSpeaker(isOn) {
		conversation.isRunning = isOn;
		// A video call uses the loudspeaker by default, since the phone isn't held to the ear.
		if (isOn) InCallManager.start({ media: "video" });
		else InCallManager.stop();
	},
};

export type { VoiceConnection, VoiceStream } from "./types";
