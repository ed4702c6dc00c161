declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** Both as the service gave them for a Google identity that belongs to no login yet. */
		LinkGoogleAccount: { uid: string; authToken: string };
	}
}

export {};
