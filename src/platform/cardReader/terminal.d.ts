// The library's provider is for screens. The reader's work needs its functions alone.
declare module "@stripe/stripe-terminal-react-native/lib/module/functions" {
	export * from "@stripe/stripe-terminal-react-native/lib/typescript/src/functions";
}
