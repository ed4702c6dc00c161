import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { mayBeCarriedOut } from "@/graphql/submit";
import type { FormHandle } from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { isDeviceOnline } from "@/utils/network";
import type { ExpenseValues } from "../../components";
import { messages } from "./messages";
import { useExpenseCreateMutation } from "./useExpenseCreateMutation";

/** A save got no response, and there is no list in which the app could look for the expense. */
export class UnconfirmedExpenseError extends Error {}

/**
 * Saves the expense. While it may exist already, the form's value `mayBeSaved` says so. It is part of the draft, since
 * the app may end before the response comes.
 */
export function useSaveExpense(formRef: RefObject<FormHandle<ExpenseValues> | null>) {
	const { formatMessage } = useIntl();
	const { handleSubmit } = useExpenseCreateMutation();

	async function saveExpense(values: ExpenseValues): Promise<string> {
		const isSent = isDeviceOnline();
		if (isSent) formRef.current?.setValue("mayBeSaved", true);
		try {
			return await handleSubmit(values);
		} catch (error) {
			if (isSent && mayBeCarriedOut(error)) throw new UnconfirmedExpenseError();
			formRef.current?.setValue("mayBeSaved", values.mayBeSaved);
			throw error;
		}
	}

	/** Asks before a second save, which could create the expense twice. */
	function confirmNoDuplicate({ mayBeSaved }: ExpenseValues): boolean | Promise<boolean> {
		if (!mayBeSaved) return true;
		return askForConfirmation({
			title: formatMessage(messages.mayBeSaved),
			cancel: formatMessage(messages.cancelSaveAgain),
			confirm: formatMessage(messages.saveAgain),
		});
	}

	return { saveExpense, confirmNoDuplicate };
}
