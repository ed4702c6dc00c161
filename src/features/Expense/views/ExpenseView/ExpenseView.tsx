import { useIntl } from "react-intl";
import { View } from "react-native";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordView } from "@/components/RecordView";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { buildThemedStyles } from "@/tessaline";
import type { Expense } from "./documents";
import { ExpenseDetailsCard } from "./ExpenseDetailsCard";
import { ExpenseHeaderCard } from "./ExpenseHeaderCard";
import { messages } from "./messages";
import { ReceiptCard } from "./ReceiptCard";

export function ExpenseView({ view }: { view: RecordScreen<Expense> }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const placeholder = (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loading)}
			titleBars={title}
			bars={facts}
		/>
	);
	return (
		<RecordView view={view} placeholder={placeholder}>
			{(expense) => (
				<View style={styles.bands}>
					<ExpenseHeaderCard expense={expense} />
					<ExpenseDetailsCard expense={expense} />
					<ReceiptCard file={expense.receipt} />
				</View>
			)}
		</RecordView>
	);
}

const title = [["65%", 26]] as const;
const facts = [
	["80%", 16],
	["50%", 16],
] as const;

const useStyles = buildThemedStyles((tokens) => ({
	/** The + button covers the corner: the last row can be scrolled clear of it. */
	bands: { gap: tokens["space-small"], paddingBottom: 74 },
}));
