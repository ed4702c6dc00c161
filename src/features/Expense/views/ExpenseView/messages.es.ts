const id = "features.Expense.views.ExpenseView";
const header = `${id}.components.ExpenseHeaderCard`;
const details = `${id}.components.ExpenseDetailsCard`;
const receipt = `${id}.components.ReceiptCard`;

export default {
	[`${id}.showExpenseTitle`]: "Gasto",
	[`${id}.loading`]: "cargando",
	[`${header}.dateTitle`]: "Fecha",
	[`${header}.totalTitle`]: "Total",
	[`${details}.reimburseToTitle`]: "Reembolsar a",
	[`${details}.accountingCodeTitle`]: "Código contable",
	[`${details}.linkedJobTitle`]: "Trabajo vinculado",
	[`${details}.defaultReimburseTo`]: "No reembolsable",
	[`${details}.defaultAccountingCode`]: "Sin código",
	[`${details}.defaultLinkedJob`]: "Ninguno",
	[`${receipt}.receiptTitle`]: "Recibo adjunto",
	[`${receipt}.receiptDefaultLabel`]: "Sin recibo adjunto",
};
