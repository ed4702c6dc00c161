import InCallManager from "react-native-incall-manager";
import { mediaDevices, RTCPeerConnection } from "react-native-webrtc";
import { type Call, createConnection } from "./createConnection";
import { allowHeadset } from "./headset";
import { talk } from "./talk";
import type { Voice, VoiceStream } from "./types";

export const voice: Voice = {
	async openMicrophone() {
		const microphone = await mediaDevices.getUserMedia({ audio: true });
		for (const track of microphone.getTracks()) {
			const stop = track.stop.bind(track);
			// It only falls silent by that, and stays in the phone's memory; the call ends meanwhile.
			track.stop = () => {
				stop();
				setTimeout(() => track.release(), 1000);
			};
		}
		// Before the loudspeaker is chosen, which looks for a headset once.
		await allowHeadset();
		return microphone as unknown as VoiceStream;
	},
	createConnection: () => createConnection(new RTCPeerConnection() as unknown as Call),
	toggleSpeaker(isOn) {
		talk.isUnderWay = isOn;
		// A call with a picture is held before the face, not at the ear: it uses the loudspeaker by itself.
		if (isOn) InCallManager.start({ media: "video" });
		else InCallManager.stop();
	},
};

export type { VoiceConnection, VoiceStream } from "./types";
