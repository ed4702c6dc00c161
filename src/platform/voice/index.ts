import InCallManager from "react-native-incall-manager";
import { mediaDevices, RTCPeerConnection } from "react-native-webrtc";
import { type Call, createConnection } from "./createConnection";
import type { Voice, VoiceStream } from "./types";

export const voice: Voice = {
	openMicrophone: async () =>
		(await mediaDevices.getUserMedia({ audio: true })) as unknown as VoiceStream,
	createConnection: () => createConnection(new RTCPeerConnection() as unknown as Call),
	toggleSpeaker(isOn) {
		// A call with a picture is held before the face, not at the ear: it uses the loudspeaker by itself.
		if (isOn) InCallManager.start({ media: "video" });
		else InCallManager.stop();
	},
	keepAwake() {
		InCallManager.setKeepScreenOn(true);
		return () => InCallManager.setKeepScreenOn(false);
	},
};

export type { VoiceConnection, VoiceEvents, VoiceStream } from "./types";
