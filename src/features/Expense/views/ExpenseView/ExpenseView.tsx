import { useIntl } from "react-intl";
import { RefreshControl, ScrollView, View } from "react-native";
import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { buildThemedStyles, useReportScrolled } from "@/tessaline";
import type { Expense } from "./documents";
import { ExpenseDetailsCard } from "./ExpenseDetailsCard";
import { ExpenseHeaderCard } from "./ExpenseHeaderCard";
import { messages } from "./messages";
import { ReceiptCard } from "./ReceiptCard";

interface ExpenseViewProps {
	/** None until it is loaded. */
	expense: Expense | undefined;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	refetch: () => Promise<unknown>;
}

export function ExpenseView({ expense, loading, problem, refetch }: ExpenseViewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const pull = usePullToRefresh(refetch);
	const reportScrolled = useReportScrolled();
	return (
		<>
			<LoadAndError {...problem} />
			{loading ? (
				<ObjectPlaceholder
					accessibilityLabel={formatMessage(messages.loading)}
					titleBars={title}
					bars={facts}
				/>
			) : null}
			{expense ? (
				<ScrollView {...reportScrolled} refreshControl={<RefreshControl {...pull} />}>
					<View style={styles.bands}>
						<ExpenseHeaderCard expense={expense} />
						<ExpenseDetailsCard expense={expense} />
						<ReceiptCard file={expense.receipt} />
					</View>
				</ScrollView>
			) : null}
		</>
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
