declare module "@/navigation/routes/params" {
	interface RouteParams {
		ExpenseView: { expenseId: string };
		ExpenseCreate:
			| {
					/** Names the opener for analytics. */
					source?: string;
			  }
			| undefined;
	}
}

export {};
