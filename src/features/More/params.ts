declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** `hasFailed`: the last try led back to the business that the person came from. */
		FranchiseSwitcher: { hasFailed?: boolean } | undefined;
	}
}

export {};
