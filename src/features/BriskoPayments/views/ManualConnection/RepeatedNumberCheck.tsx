import { useEffect } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { type BankFormValues, digitsOf } from "./bankDetails";

/** Reports a wrong digit of the repeated account number as soon as it is typed, but no missing ones. */
export function RepeatedNumberCheck() {
	const { clearErrors, trigger } = useFormContext<BankFormValues>();
	const [accountNumber, repeatedNumber] = useWatch<
		BankFormValues,
		["accountNumber", "confirmAccountNumber"]
	>({
		name: ["accountNumber", "confirmAccountNumber"],
	});
	useEffect(() => {
		const isCorrectSoFar = digitsOf(accountNumber).startsWith(digitsOf(repeatedNumber));
		if (isCorrectSoFar) clearErrors("confirmAccountNumber");
		else void trigger("confirmAccountNumber");
	}, [accountNumber, repeatedNumber, clearErrors, trigger]);
	return null;
}
