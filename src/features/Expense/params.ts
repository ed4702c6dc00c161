declare module "@/navigation/routes/params" {
	interface RouteParams {
		ExpenseView: { expenseId: string };
		ExpenseCreate:
			| {
					/** The opening screen, for analytics. */
					source?: string;
			  }
			| undefined;
	}
}

export {};
