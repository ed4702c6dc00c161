import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { useDeleteRecord } from "@/hooks/useDeleteRecord";
import { VISIT_DELETE } from "../../../../hooks";
import { messages } from "./messages";

/** Deletes the visit after a question, and closes its screen. */
export function useVisitDeleteAction(id: string): () => void {
	const { formatMessage } = useIntl();
	const [deleteVisit] = useMutation(VISIT_DELETE, { variables: { visitIds: [id] } });
	return useDeleteRecord({
		record: { __typename: "Visit", id },
		send: () => deleteVisit(),
		texts: {
			title: formatMessage(messages.deleteVisitAlertHeader),
			description: formatMessage(messages.deleteVisitAlertBody),
			deleted: formatMessage(messages.visitDeletedToastLabel),
		},
		onError: useLocalErrorUpdaterContext(),
	});
}
