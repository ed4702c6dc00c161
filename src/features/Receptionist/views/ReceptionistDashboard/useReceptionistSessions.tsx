import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import type { AiReceptionistSessionStatusType } from "@/graphql/enums";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { open, RECEPTIONIST_CONVERSATION_ROUTE } from "@/navigation/routes";
import { Text } from "@/tessaline";
import { AI_RECEPTIONIST_SESSIONS_QUERY } from "../../documents/sessions";
import {
	getClientName,
	getModalityIcon,
	getModalityLabel,
	getShorthandDate,
	getStatusLabel,
	SESSION_STATUS_COLORS,
} from "../../sessionDetails";

const PAGE_SIZE = 15;

const renderSessionContent = (secondaryText: string) => (
	<Text level="textSupporting" variation="subdued" maxLines="single">
		{secondaryText}
	</Text>
);

/** The receptionist's conversations as list rows. */
export function useReceptionistSessions(status?: AiReceptionistSessionStatusType) {
	const { formatMessage } = useIntl();
	const { data, ...query } = useCollectionQuery({
		query: AI_RECEPTIONIST_SESSIONS_QUERY,
		queryOptions: {
			variables: { first: PAGE_SIZE, filter: status && { status } },
			fetchPolicy: "cache-and-network",
		},
		getCollectionByPath: (answer) => answer.aiReceptionistUsageAndActivityReport,
		rowsLeave: Boolean(status),
	});
	useRefetchOnFocus({ refetch: query.refreshInPlace, hasResult: !query.loading });
	useRefetchAfterPause(query.refreshInPlace);
	const sessions = data?.aiReceptionistUsageAndActivityReport.nodes ?? [];
	const items = sessions.flatMap((session): ListItemProps[] => {
		const { id, sessionOrigin, modalityType, timestamp } = session;
		if (!sessionOrigin) return [];
		const label = getModalityLabel(modalityType, formatMessage);
		return [
			{
				id,
				primaryText: getClientName(sessionOrigin, formatMessage),
				firstColumn: { iconName: getModalityIcon(modalityType) },
				content: {
					data: `${getShorthandDate(timestamp)} | ${label}`,
					render: renderSessionContent,
				},
				lastColumn: session.status
					? {
							statusLabel: getStatusLabel(session.status, formatMessage),
							statusType: SESSION_STATUS_COLORS[session.status],
						}
					: undefined,
				onPress: () => open(RECEPTIONIST_CONVERSATION_ROUTE, { sessionId: id }),
			},
		];
	});
	return { items, ...query };
}
