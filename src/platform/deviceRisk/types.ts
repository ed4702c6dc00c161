export interface RiskOptions {
	clientId: string;
	/** One for each person who uses the phone. */
	sessionKey: string;
	/** Empty while nobody is signed in. */
	userIdHash: string;
	environment: string;
	enableBehaviorBiometrics: boolean;
	enableClipboardTracking: boolean;
	enableFieldTracking: boolean;
	/** What the person is doing: the name of the screen. */
	flow: string;
}

/** The service that tells a person from somebody who took over his sign-in. */
export interface DeviceRisk {
	setUp(options: RiskOptions): Promise<{ status: boolean }>;
	update(options: Partial<RiskOptions>): Promise<void>;
	trackTextChange(field: string, text: string): void;
	trackFocusChange(field: string, isFocused: boolean): void;
	/** Sends what has been gathered. */
	submit(): void;
}
