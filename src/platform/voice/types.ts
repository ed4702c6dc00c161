/** The microphone's recording, or the assistant's voice. */
export interface VoiceStream {
	getTracks(): { enabled: boolean; stop(): void }[];
}

export interface VoiceEvents {
	/** Messages can be sent from now on. */
	onOpen(): void;
	onMessage(text: string): void;
	/** The assistant's voice has arrived. It is played automatically. */
	onVoice(stream: VoiceStream): void;
	/** The connection has ended without `close`. A lost network is noticed after some 15 seconds. */
	onLost(): void;
}

/** A call: sends the microphone's sound, receives a voice, and exchanges messages. */
export interface VoiceConnection {
	/** `exchangeOffer` sends the WebRTC offer to the other side and returns its answer. */
	connect(
		microphone: VoiceStream,
		exchangeOffer: (offer: string) => Promise<string>,
		events: VoiceEvents,
	): Promise<void>;
	isOpen(): boolean;
	/** The size of the longest message that the other side accepts. */
	maxMessageBytes(): number;
	send(text: string): void;
	close(): void;
}

export interface Voice {
	/** Rejects if the user denies access. */
	openMicrophone(): Promise<VoiceStream>;
	createConnection(): VoiceConnection;
	/** Switches the loudspeaker on or off. Headphones still take precedence. */
	toggleSpeaker(isOn: boolean): void;
}
