import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { useAbbreviatedCurrencyFormat } from "@/hooks/useAccountFormats";
import { messages } from "../messages";
import type { useJobsKPIQuery } from "../queries/useKPIs";
import { computePercentChange } from "../utils/computePercentChange";
import { KPIDetails, KPIRow, KPIRows } from "./KPIDetails";

type Props = Omit<ReturnType<typeof useJobsKPIQuery>, "refetch"> & {
	/** Shown below each figure's name. */
	supportingText?: ReactNode;
};

/** The value of a period's jobs, and its number of visits. */
export function JobsKPIRows({
	jobKpis: { current, previous },
	loading,
	error,
	supportingText,
}: Props) {
	const { formatMessage } = useIntl();
	const formatAmount = useAbbreviatedCurrencyFormat();
	return (
		<KPIDetails.Loading loading={loading} error={error}>
			<KPIRows>
				<KPIRow
					label={formatMessage(messages.jobsValue)}
					supportingText={supportingText}
					value={formatAmount(current.revenueTotal) ?? "0"}
					trendValue={computePercentChange(current.revenueTotal, previous.revenueTotal)}
				/>
				<KPIRow
					label={formatMessage(messages.visitsScheduled)}
					supportingText={supportingText}
					value={String(current.visitsCount)}
					trendValue={computePercentChange(current.visitsCount, previous.visitsCount)}
				/>
			</KPIRows>
		</KPIDetails.Loading>
	);
}
