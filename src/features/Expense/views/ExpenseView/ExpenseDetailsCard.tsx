import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { useAuthorize } from "@/providers/Authorization";
import { Card, Content } from "@/tessaline";
import type { Expense } from "./documents";
import { messages } from "./messages";

/** "Harriet Bloom - Spring clean-up", or the job's number where it has no title. */
export const createJobLabel = ({
	client,
	title,
	jobNumber,
}: NonNullable<Expense["linkedJob"]>): string => `${client?.name ?? ""} - ${title || jobNumber}`;

/** Who gets the money back, and where the expense belongs. */
export function ExpenseDetailsCard({ expense }: { expense: Expense }) {
	const { formatMessage } = useIntl();
	const canViewJobs = useAuthorize().can("viewJobs");
	const { reimbursableTo, accountingCode, linkedJob } = expense;
	return (
		<Card>
			<Content>
				<TitledDetail
					title={formatMessage(messages.reimburseToTitle)}
					displayText={reimbursableTo?.name.full ?? formatMessage(messages.defaultReimburseTo)}
				/>
				<TitledDetail
					title={formatMessage(messages.accountingCodeTitle)}
					displayText={accountingCode?.code ?? formatMessage(messages.defaultAccountingCode)}
				/>
				{canViewJobs ? (
					<TitledDetail
						title={formatMessage(messages.linkedJobTitle)}
						displayText={
							linkedJob ? createJobLabel(linkedJob) : formatMessage(messages.defaultLinkedJob)
						}
					/>
				) : null}
			</Content>
		</Card>
	);
}
