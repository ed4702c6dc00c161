const id = "features.Expense.views.ExpenseCreate";

export default {
	[`${id}.ExpenseCreate`]: "Nuevo gasto",
	[`${id}.saveExpenseSuccessPrompt`]: "Gasto guardado",
	[`${id}.saveExpenseErrorTitle`]: "No se puede guardar el gasto",
	[`${id}.receiptUploadFailure`]:
		"No se pudo subir el recibo. Intenta subirlo de nuevo o guarda sin recibo",
	[`${id}.mayBeSaved`]:
		"Es posible que este gasto ya esté guardado. Compruébalo en tu navegador web.",
	[`${id}.cancelSaveAgain`]: "Cancelar",
	[`${id}.saveAgain`]: "Guardar de nuevo",
};
