import { needsParams } from "@/components/NeedsParams";
import { useInvoiceProgressSchedule, useInvoiceQuery } from "@/features/Invoice";
import { useParams } from "@/navigation/routes";
import { WorkObjectEnum } from "../utils/vocabulary";
import { SavedLineItemUpsert } from "./SavedLineItemUpsert";

/** For an instalment only text and date can be changed: the price is the job's. */
export const InvoiceEditLineItemUpsert = needsParams(["invoiceId"], () => {
	const { invoiceId, ...form } = useParams("InvoiceEditLineItemUpsert");
	const { data } = useInvoiceQuery(invoiceId);
	const { hasProgressSchedule } = useInvoiceProgressSchedule(data?.invoice);
	return (
		<SavedLineItemUpsert
			{...form}
			workObjectType={WorkObjectEnum.Invoice}
			workObjectId={invoiceId}
			hasProgressInvoice={hasProgressSchedule}
		/>
	);
});
