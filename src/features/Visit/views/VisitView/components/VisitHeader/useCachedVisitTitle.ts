import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { nameInText } from "@/utils/format";
import { messages } from "./messages";
import type { VisitTitleFragment } from "./useCachedVisitTitle.generated";

const VISIT_TITLE: TypedDocumentNode<VisitTitleFragment> = gql`
	fragment VisitTitle on Visit {
		id
		client {
			id
			name
		}
	}
`;

/** The header's title from the cache, if the schedule or another list has loaded the visit. */
export function useCachedVisitTitle(visitId: string): string | undefined {
	const { formatMessage } = useIntl();
	const { data } = useFragment({
		fragment: VISIT_TITLE,
		from: visitId ? { __typename: "Visit", id: visitId } : null,
	});
	const clientName = data?.client?.name;
	if (!clientName) return undefined;
	return formatMessage(messages.visitHeaderTitle, { name: nameInText(clientName) });
}
