import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { nameInText } from "@/utils/format";
import { useJobPermissions } from "../../hooks";
import { messages } from "./messages";
import type { JobTitleFragment } from "./useJobTitle.generated";

const JOB_TITLE: TypedDocumentNode<JobTitleFragment> = gql`
	fragment JobTitle on Job {
		id
		jobNumber
		total
		client {
			id
			name
		}
	}
`;

interface TitledJob {
	jobNumber?: number;
	total?: number | null;
	client?: { name?: string | null } | null;
}

export function useJobTitle({ jobNumber, total, client }: TitledJob): string {
	const { formatMessage } = useIntl();
	const { canViewPricing } = useJobPermissions();
	const formatCurrency = useCurrencyFormat();
	const amount = formatCurrency(total);
	const values = { jobNumber, name: nameInText(client?.name) };
	if (!canViewPricing || !amount) return formatMessage(messages.titleWithoutPricing, values);
	const title = formatMessage(messages.titleWithPricing, { ...values, amount });
	// Prevents a line break within "for $310.85".
	return title.replace(` ${amount}`, () => `\u00a0${amount}`);
}

/** The title from the cache, if a list has loaded the job. */
export function useCachedJobTitle(jobId: string): string | undefined {
	const { data } = useFragment({
		fragment: JOB_TITLE,
		from: jobId ? { __typename: "Job", id: jobId } : null,
	});
	const title = useJobTitle(data ?? {});
	return data?.jobNumber && data.client?.name ? title : undefined;
}
