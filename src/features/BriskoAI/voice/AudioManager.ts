import type { VoiceStream } from "@/platform/voice";
import { createListeners } from "@/utils/listeners";
import type { VoiceAILogger } from "./logger";

/** "off" until the microphone is open. */
export type MicStatus = "off" | "listening" | "muted" | "unavailable";

interface AudioFunctions {
	toggleSpeaker: (isOn: boolean) => void;
	getMediaDevices: () => Promise<VoiceStream>;
}

const setTracksEnabled = (stream: VoiceStream | undefined, enabled: boolean) => {
	for (const track of stream?.getTracks() ?? []) track.enabled = enabled;
};

/**
 * The microphone and the assistant's voice in one conversation. After `teardownAudioStream` the microphone
 * stays off, even if the phone grants it only then.
 */
export class AudioManager {
	micStatus: MicStatus = "off";
	private microphonePromise?: Promise<VoiceStream>;
	private microphoneStream?: VoiceStream;
	private voiceStream?: VoiceStream;
	private isVoiceMuted = false;
	private isTornDown = false;
	private readonly listeners = createListeners();

	constructor(
		private readonly logger: VoiceAILogger,
		private readonly audio: AudioFunctions,
	) {}

	/** Returns the same stream each time. */
	openMicrophone(): Promise<VoiceStream> {
		this.microphonePromise ??= this.open();
		return this.microphonePromise;
	}

	private async open(): Promise<VoiceStream> {
		try {
			const stream = await this.audio.getMediaDevices();
			if (this.isTornDown) {
				for (const track of stream.getTracks()) track.stop();
				throw new Error("The conversation has ended");
			}
			this.microphoneStream = stream;
			this.audio.toggleSpeaker(true);
			this.setMicStatus("listening");
			return stream;
		} catch (error) {
			this.setMicStatus("unavailable");
			throw error;
		}
	}

	/** Sets the stream of the assistant's voice. */
	setVoice(voiceStream: VoiceStream): void {
		this.voiceStream = voiceStream;
		setTracksEnabled(voiceStream, !this.isVoiceMuted);
	}

	subscribeToMicStateChanges = (listener: () => void): (() => void) =>
		// Wrapped, since the same function may subscribe twice.
		this.listeners.subscribe(() => listener());

	muteMicrophone(): void {
		if (!this.microphoneStream) return;
		setTracksEnabled(this.microphoneStream, false);
		this.setMicStatus("muted");
	}

	unmuteMicrophone(): void {
		if (!this.microphoneStream) return;
		setTracksEnabled(this.microphoneStream, true);
		this.setMicStatus("listening");
	}

	muteAll(): void {
		this.muteMicrophone();
		this.isVoiceMuted = true;
		setTracksEnabled(this.voiceStream, false);
	}

	unmuteAll(): void {
		this.unmuteMicrophone();
		this.isVoiceMuted = false;
		setTracksEnabled(this.voiceStream, true);
	}

	teardownAudioStream(): void {
		if (this.isTornDown) return;
		this.isTornDown = true;
		for (const track of this.microphoneStream?.getTracks() ?? []) track.stop();
		if (this.microphoneStream) this.audio.toggleSpeaker(false);
		this.microphoneStream = undefined;
		this.voiceStream = undefined;
		this.logger.log("Audio stream torn down");
	}

	private setMicStatus(status: MicStatus): void {
		if (status === this.micStatus) return;
		this.micStatus = status;
		this.listeners.notify();
	}
}
