declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** `acceptedInvitation`: the user opened an invitation that was already accepted. */
		Login: { acceptedInvitation?: boolean } | undefined;
	}
}

export {};
