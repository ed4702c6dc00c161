/** Of what the microphone records or the assistant says. */
export interface VoiceStream {
	getTracks(): { enabled: boolean; stop(): void }[];
}

export interface VoiceEvents {
	/** Messages can be sent. */
	onOpen(): void;
	onMessage(text: string): void;
	/** The other side speaks; the phone plays it by itself. */
	onVoice(stream: VoiceStream): void;
	/** It has ended, and nobody here wanted that. A lost network is noticed after some 15 seconds. */
	onLost(): void;
}

/** One call: the microphone's sound there, a voice back, and messages both ways. */
export interface VoiceConnection {
	/** `exchange` takes the offer to the other side and brings its answer. */
	connect(
		microphone: VoiceStream,
		exchange: (offer: string) => Promise<string>,
		events: VoiceEvents,
	): Promise<void>;
	isOpen(): boolean;
	/** In bytes. */
	longestMessage(): number;
	send(text: string): void;
	close(): void;
}

export interface Voice {
	/** Fails where the phone doesn't give it. */
	openMicrophone(): Promise<VoiceStream>;
	createConnection(): VoiceConnection;
	/** While it is on, voices come from the loudspeaker, unless headphones are in use. */
	toggleSpeaker(isOn: boolean): void;
}
