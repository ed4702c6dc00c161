/** The package has no types of its own: this is what the app uses of it. */
declare module "react-native-incall-manager" {
	const InCallManager: {
		start(setup: { media: "audio" | "video" }): void;
		stop(): void;
	};
	export default InCallManager;
}
