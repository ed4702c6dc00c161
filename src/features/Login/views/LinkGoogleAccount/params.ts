declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** From the service, for a Google account that isn't linked to a login yet. */
		LinkGoogleAccount: { uid: string; authToken: string };
	}
}

export {};
