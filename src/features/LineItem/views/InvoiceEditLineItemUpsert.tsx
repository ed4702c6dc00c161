import { needsParams } from "@/components/NeedsParams";
import { useInvoiceProgressSchedule, useInvoiceQuery } from "@/features/Invoice";
import { useParams } from "@/navigation/routes";
import { WorkObjectEnum } from "../utils/vocabulary";
import { SavedLineItemUpsert } from "./SavedLineItemUpsert";

/** Only the texts and the date of an instalment can be changed, since its price is the job's. */
export const InvoiceEditLineItemUpsert = needsParams(["invoiceId"], () => {
	const { invoiceId, ...formProps } = useParams("InvoiceEditLineItemUpsert");
	const { data } = useInvoiceQuery(invoiceId);
	const { hasProgressSchedule } = useInvoiceProgressSchedule(data?.invoice);
	return (
		<SavedLineItemUpsert
			{...formProps}
			workObjectType={WorkObjectEnum.Invoice}
			workObjectId={invoiceId}
			hasProgressInvoice={hasProgressSchedule}
		/>
	);
});
