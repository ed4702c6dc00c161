/** The package has no types: these are the functions that the app uses. */
declare module "react-native-incall-manager" {
	const InCallManager: {
		start(setup: { media: "audio" | "video" }): void;
		stop(): void;
	};
	export default InCallManager;
}
