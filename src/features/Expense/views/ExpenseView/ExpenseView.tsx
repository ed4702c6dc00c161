import { useIntl } from "react-intl";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordBands, RecordView } from "@/components/RecordView";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import type { Expense } from "./documents";
import { ExpenseDetailsCard } from "./ExpenseDetailsCard";
import { ExpenseHeaderCard } from "./ExpenseHeaderCard";
import { messages } from "./messages";
import { ReceiptCard } from "./ReceiptCard";

export function ExpenseView({ view }: { view: RecordScreen<Expense> }) {
	const { formatMessage } = useIntl();
	const placeholder = (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loading)}
			titleBars={titleBars}
			bars={detailBars}
		/>
	);
	return (
		<RecordView view={view} placeholder={placeholder}>
			{(expense) => (
				<RecordBands>
					<ExpenseHeaderCard expense={expense} />
					<ExpenseDetailsCard expense={expense} />
					<ReceiptCard file={expense.receipt} />
				</RecordBands>
			)}
		</RecordView>
	);
}

const titleBars = [["65%", 26]] as const;
const detailBars = [
	["80%", 16],
	["50%", 16],
] as const;
