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
	/** The name of the screen. */
	flow: string;
}

/** The service that detects when somebody else has taken over a user's account. */
export interface DeviceRisk {
	setUp(options: RiskOptions): Promise<{ status: boolean }>;
	update(options: Partial<RiskOptions>): Promise<void>;
	trackTextChange(field: string, text: string): void;
	trackFocusChange(field: string, isFocused: boolean): void;
	/** Sends the collected data. */
	submit(): void;
}
