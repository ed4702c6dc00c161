import type { VoiceStream } from "@/platform/voice";
import type { VoiceAILogger } from "./logger";

/** "off" until the microphone is open. */
export type MicStatus = "off" | "listening" | "muted" | "unavailable";

interface AudioFunctions {
	toggleSpeaker: (isOn: boolean) => void;
	getMediaDevices: () => Promise<VoiceStream>;
}

const enable = (stream: VoiceStream | undefined, enabled: boolean) => {
	for (const track of stream?.getTracks() ?? []) track.enabled = enabled;
};

/**
 * The microphone and the assistant's voice in one conversation. After `teardownAudioStream` the microphone
 * stays off, even if the phone grants it only then.
 */
export class AudioManager {
	micStatus: MicStatus = "off";
	private microphone?: Promise<VoiceStream>;
	private opened?: VoiceStream;
	private voice?: VoiceStream;
	private isVoiceMuted = false;
	private isTornDown = false;
	private listeners = new Set<() => void>();

	constructor(
		private readonly logger: VoiceAILogger,
		private readonly audio: AudioFunctions,
	) {}

	/** Returns the same stream each time. */
	openMicrophone(): Promise<VoiceStream> {
		this.microphone ??= this.open();
		return this.microphone;
	}

	private async open(): Promise<VoiceStream> {
		try {
			const stream = await this.audio.getMediaDevices();
			if (this.isTornDown) {
				for (const track of stream.getTracks()) track.stop();
				throw new Error("The conversation has ended");
			}
			this.opened = stream;
			this.audio.toggleSpeaker(true);
			this.setMicStatus("listening");
			return stream;
		} catch (error) {
			this.setMicStatus("unavailable");
			throw error;
		}
	}

	/** Sets the stream of the assistant's voice. */
	setVoice(voice: VoiceStream): void {
		this.voice = voice;
		enable(voice, !this.isVoiceMuted);
	}

	subscribeToMicStateChanges = (listener: () => void): (() => void) => {
		const entry = () => listener();
		this.listeners.add(entry);
		return () => this.listeners.delete(entry);
	};

	muteMicrophone(): void {
		if (!this.opened) return;
		enable(this.opened, false);
		this.setMicStatus("muted");
	}

	unmuteMicrophone(): void {
		if (!this.opened) return;
		enable(this.opened, true);
		this.setMicStatus("listening");
	}

	muteAll(): void {
		this.muteMicrophone();
		this.isVoiceMuted = true;
		enable(this.voice, false);
	}

	unmuteAll(): void {
		this.unmuteMicrophone();
		this.isVoiceMuted = false;
		enable(this.voice, true);
	}

	teardownAudioStream(): void {
		if (this.isTornDown) return;
		this.isTornDown = true;
		for (const track of this.opened?.getTracks() ?? []) track.stop();
		if (this.opened) this.audio.toggleSpeaker(false);
		this.opened = undefined;
		this.voice = undefined;
		this.logger.log("Audio stream torn down");
	}

	private setMicStatus(status: MicStatus): void {
		if (status === this.micStatus) return;
		this.micStatus = status;
		for (const tell of this.listeners) tell();
	}
}
