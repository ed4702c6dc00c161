import { useWatch } from "react-hook-form";
import { CUSTOM_DATE } from "./dates";

/** Which inputs the surrounding form shows. */
export function useDerivedInvoiceDetailsState() {
	const [invoiceNumber, invoiceNet, issuedDateSelector] = useWatch({
		name: ["invoiceNumber", "invoiceNet", "issuedDateSelector"],
	});
	return {
		showInvoiceNumber: invoiceNumber !== undefined && invoiceNumber !== null,
		showCustomDueDate: invoiceNet === CUSTOM_DATE,
		showCustomIssuedDate: issuedDateSelector === CUSTOM_DATE,
	};
}
