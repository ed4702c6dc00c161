declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** `acceptedInvitation`: the person came with an invitation that was used before. */
		Login: { acceptedInvitation?: boolean } | undefined;
	}
}

export {};
