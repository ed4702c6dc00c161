// Types for importing the library's functions without its React provider.
declare module "@stripe/stripe-terminal-react-native/lib/module/functions" {
	export * from "@stripe/stripe-terminal-react-native/lib/typescript/src/functions";
}
