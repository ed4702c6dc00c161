import { useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { StatusCode } from "@/providers/FileUpload";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import type { ExpenseValues } from "../../components";
import { EXPENSE_CREATE_MUTATION } from "./documents";
import type { ExpenseCreateMutationVariables } from "./documents.generated";

type ExpenseInput = ExpenseCreateMutationVariables["input"];

/** The expense as the service expects it, without empty fields. */
export function toExpenseInput({
	title,
	description,
	date,
	total,
	reimbursableToId,
	accountingCodeId,
	linkedJob,
	receiptFile,
}: ExpenseValues): ExpenseInput {
	return {
		title,
		description,
		date: new Date(date).toISOString(),
		// An empty field isn't a number.
		total: Number.parseFloat(String(total)) || undefined,
		reimbursableToId: reimbursableToId || undefined,
		accountingCodeId: accountingCodeId || undefined,
		linkedJobId: linkedJob?.id,
		// The URL exists before the upload ends: a receipt that never arrived couldn't be opened.
		receiptUrl: receiptFile?.status === StatusCode.Completed ? receiptFile.uploadUrl : undefined,
	};
}

/** Creates the expense and returns its id; rejects with a `FormSubmitError`. */
export function useExpenseCreateMutation() {
	const [create, { loading, error }] = useMutation(EXPENSE_CREATE_MUTATION);
	async function handleSubmit(values: ExpenseValues): Promise<string> {
		const { data } = await apolloFormSubmitPromise(() =>
			create({ variables: { input: toExpenseInput(values) } }),
		);
		if (data?.expense) return data.expense.id;
		const failure: FormSubmitError = {
			errorType: FormSubmitErrorType.NetworkError,
			networkErrors: "The service answered no expense",
		};
		throw failure;
	}
	return { handleSubmit, loading, error };
}
