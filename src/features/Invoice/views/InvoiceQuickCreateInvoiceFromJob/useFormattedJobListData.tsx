import { useMemo } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import {
	getFormattedDate,
	getWorkObjectListItem,
	joinSecondaryTextArray,
} from "@/features/WorkList";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { useAuthorize } from "@/providers/Authorization";
import { ActivityIndicator } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import type { InvoiceableJob } from "./useClientInvoiceableJobsQuery";
import type { InvoiceableJobsForClientQuery } from "./useClientInvoiceableJobsQuery.generated";

interface JobListOptions {
	data: InvoiceableJobsForClientQuery | undefined;
	getJobName: (job: InvoiceableJob) => string;
	/** The job whose invoice is being made. Its row shows that. */
	billedJobId?: string;
	onPress: (job: InvoiceableJob) => void;
}

export function useFormattedJobListData({
	data,
	getJobName,
	billedJobId,
	onPress,
}: JobListOptions): ListItemProps[] {
	const { formatMessage, locale } = useIntl();
	const { timeZone, abbreviatedCurrencyFormat } = useTimezoneAndCurrencyData();
	const canViewPricing = useAuthorize().can("viewPricing");
	const latestCallbacksRef = useLatest({ getJobName, onPress });
	return useMemo(
		() =>
			(data?.client?.jobs.nodes ?? []).map((job) => {
				const row = getWorkObjectListItem({
					id: job.id,
					type: "Job",
					primaryText: job.jobClient.name,
					secondaryText: joinSecondaryTextArray([
						getFormattedDate(new Date(job.updatedAt), timeZone, formatMessage, locale),
						canViewPricing ? abbreviatedCurrencyFormat(job.total) : undefined,
						latestCallbacksRef.current.getJobName(job),
					]),
					status: job.jobStatus,
					formatMessage,
					navigationHandler: () => latestCallbacksRef.current.onPress(job),
				});
				return job.id === billedJobId
					? { ...row, lastColumn: { overrideJSX: <ActivityIndicator /> } }
					: row;
			}),
		[data, billedJobId, formatMessage, locale, timeZone, canViewPricing, abbreviatedCurrencyFormat],
	);
}
