import { useIntl } from "react-intl";
import { List, type ListItemProps } from "@/components/List";
import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { messages } from "./messages";

interface InvoiceQuickCreateInvoiceFromJobProps {
	items: ListItemProps[];
	jobListQueryLoading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
}

export function InvoiceQuickCreateInvoiceFromJob({
	items,
	jobListQueryLoading,
	problem,
}: InvoiceQuickCreateInvoiceFromJobProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			<LoadAndError loading={false} {...problem} />
			<List
				items={items}
				loading={jobListQueryLoading}
				emptyContent={
					problem.error
						? undefined
						: { icon: "job", description: formatMessage(messages.emptyStateMessage) }
				}
			/>
		</>
	);
}
